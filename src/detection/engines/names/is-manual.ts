/** What manuals, guides and licences of programs are full of. */
const signs = [
  /`|\(\)|[{}]|→|#\d|[a-z\d]_[a-z\d]|[a-z]\(\d/, // code, "printf(3)"
  /[a-z]{3}[A-Z]/, // "PostScript"
  /\s-(?:-[a-z]|[a-z][\s,\]])/, // "--quiet", "-q"
  /<\/?[a-z][\w-]{0,20}[ >]/, // "<body>"
  /:\/\/|(?<![\w.:/<])\/[a-z]{2,}\/[\w.]/, // links and paths
  /\w\w\.(?:[ch]|conf|txt|html|gz|py|sh|js|ts|so|xml)(?![\w.])/, // "main.c"
  /[-*] (?:Add|Fix|Remov|Updat|Support)/, // lists of changes
  /Ctrl|[Cc]opyright|GNU|GPL|Linux|Debian|U(?:NIX|nix)|ASCII|UTF|HTML|Unicode|ISO.8859/,
  /software|bytes|[Ii]nstall|[Kk]ernel|[Bb]oot|[Ff]irmware|[Pp]artition/,
  /\d{3} +\d{3} +(?:[A-F][\dA-F]|\d[A-F]) /, // a table of signs: "101 065 41 "
];
const anySign = new RegExp(signs.map(({ source }) => source).join('|'), 'g');

/** Whether a text is about programs, where a capital begins the names of things as well. */
export const isManual = (text: string): boolean =>
  (text.match(anySign)?.length ?? 0) * 240 > text.replace(/\s{2,}/g, ' ').length;
