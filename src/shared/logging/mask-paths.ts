/** Where a path begins: a file address, a drive, a network share, or a slash that no word stands before. */
const start =
  /file:\/\/|(?<![\p{L}\p{N}])[a-z]:[\\/]|\\\\(?=[\p{L}\p{N}])|(?<![\p{L}\p{N}_/<.~])(?:~|\.{1,2})?[\\/](?=[\p{L}\p{N}._~-])/giu;

const quotes: Readonly<Record<string, string>> = { '"': '"', "'": "'", '`': '`', '“': '”', '„': '”', '«': '»' };
const piece = /[^\s"<>|*]*/y;
const endsInExtension = /\.[a-z]\w{1,4}[.,;:)\]!?']*$/i;
/** More words that belong to a path with blanks: a folder or a file name follows within four words. */
const more =
  /(?: [^\s"<>|*/\\]+){0,3}? (?!\.{0,2}[/\\]|[a-z]:|file:)[^\s"<>|*/\\]*(?:[/\\][^\s"<>|*]*|\.[a-z]\w{1,4}(?![^\s.,;:)\]!?']))/iy;

const fileName =
  /(?<![^\s"'(])[^\s"'()<>]+\.(?:pdf|docx?|odt|rtf|txt|md|html?|epub|png|jpe?g|webp|tiff?|xlsx?|csv|json|db|zip)\b/gi;

/** Replaces every path and file name in a line by "<path>". */
export function maskPathsInLine(line: string): string {
  let masked = '';
  let done = 0;
  start.lastIndex = 0;
  for (let found = start.exec(line); found; found = start.exec(line)) {
    masked += `${line.slice(done, found.index)}<path>`;
    done = endOfPath(line, found.index, found.index + found[0].length);
    start.lastIndex = done;
  }
  return (masked + line.slice(done)).replace(fileName, '<path>');
}

function endOfPath(line: string, index: number, from: number): number {
  const close = quotes[line[index - 1] ?? ''];
  if (close) {
    for (let end = line.indexOf(close, from); end >= 0; end = line.indexOf(close, end + 1)) {
      if (!/[\p{L}\p{N}]/u.test(line[end + 1] ?? '')) return end;
    }
    return line.length;
  }
  piece.lastIndex = from;
  let end = from + piece.exec(line)![0].length;
  while (!endsInExtension.test(line.slice(Math.max(index, end - 20), end))) {
    more.lastIndex = end;
    const next = more.exec(line);
    if (!next) break;
    end += next[0].length;
  }
  return end;
}
