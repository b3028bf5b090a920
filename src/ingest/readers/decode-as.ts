import iconv from 'iconv-lite';

/** Character sets of old Macs. The system's decoder knows their newest form, the one with a "€". */
const decoderNames: Readonly<Record<string, string>> = {
  MacRoman: 'x-mac-roman',
  MacCyrillic: 'x-mac-cyrillic',
  MacLatin2: 'maccenteuro',
};

/** The text that these bytes are in a character set, by the name that its detector gives it. */
export function decodeAs(bytes: Buffer, characterSet: string): string {
  const name = decoderNames[characterSet] ?? characterSet;
  return iconv.encodingExists(name) ? iconv.decode(bytes, name) : new TextDecoder(name).decode(bytes);
}
