/** Lines of a PDF that begin a chapter whatever their size. */
export const pdfHeadingPatterns: readonly RegExp[] = [
  /^(Chapter|CHAPTER)\s+\d+/,
  /^Chapter\s+[IVXLCDM]+/i,
  /^Part\s+\d+/i,
  /^(Prologue|Epilogue|Introduction|Foreword|Preface|Afterword)$/i,
];

/** Lines of a plain text that begin a chapter. */
export const chapterHeadingPatterns: readonly RegExp[] = [
  ...pdfHeadingPatterns,
  /^Part\s+[IVXLCDM]+/i,
  /^(Act|ACT)\s+\d+/,
  /^#{1,3}\s+.+/,
];
