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
  /\b(?:[CcKk]li[ckq]|[Mm]en[uùúü]\b|[Ii][ck]on|[Aa]pplet|[Dd]esktop|[Cc]ursor|[Pp]lugin|[Cc]onfigur|[Kk]onfigur|[Bb]ugs?\b)|щ[её]лкн|клацн|меню|иконк|файл/, // what users are told
  /[Bb]utton|[Bb]outon|[Bb]otón|[Bb]otão|[Pp]ulsante|[Pp]rzycisk|[Tt]lačítk|[Кк]нопк|düğme|Schaltfläche|[Zz]akładk|[Zz]áložk|[Вв]кладк/, // what they press
  /[Ss]ele[ck]t|[Ss]ele[cz]+ion|[Ss]électionn|[Ww]ybierz|[Vv]yberte|[Zz]volte|[Вв]ыберите|[Вв]иберіть|seçin|tıkla/, // what they choose
  /[Ff]older|[Ff]ichier|Datei|Ordner|soubor|složk|plik|папк|dosya|bestand/, // what they open
  /\d{3} +\d{3} +(?:[A-F][\dA-F]|\d[A-F]) /, // a table of signs: "101 065 41 "
];
const anySign = new RegExp(signs.map(({ source }) => source).join('|'), 'g');

/** Whether a text is about programs, where a capital begins the names of things as well. A long one seldom has many signs by chance. */
export const isManual = (text: string): boolean => {
  const { length } = text.replace(/\s{2,}/g, ' ');
  return (text.match(anySign)?.length ?? 0) > Math.min(length / 240, 3 + length / 700);
};
