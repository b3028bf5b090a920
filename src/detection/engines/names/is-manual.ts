/** Options, code, paths, links, manual pages, words such as "PostScript", and what licences and guides speak of. */
const sign =
  /`|\(\)|[a-z\d]_[a-z\d]|\s-(?:-[a-z]|[a-z][\s,\]])|:\/\/|[{}]|<\/?[a-z][\w-]{0,20}[ >]|#\d|\w\w\.(?:[ch]|conf|txt|html|gz|py|sh|js|ts|so|xml)(?![\w.])|[a-z]\(\d|(?<![\w.:/<])\/[a-z]{2,}\/[\w.]|[a-z]{3}[A-Z]|[-*] (?:Add|Fix|Remov|Updat|Support)|→|Ctrl|[Cc]opyright|GNU|GPL|Linux|Debian|U(?:NIX|nix)|ASCII|UTF|HTML|software|bytes|[Ii]nstall|[Kk]ernel|[Bb]oot|[Ff]irmware|[Pp]artition|Unicode|ISO.8859|\d{3} +\d{3} +(?:[A-F][\dA-F]|\d[A-F]) /g;

/** Whether a text is about programs, where a capital begins the names of things as well. */
export const isManual = (text: string): boolean =>
  (text.match(sign)?.length ?? 0) * 240 > text.replace(/\s{2,}/g, ' ').length;
