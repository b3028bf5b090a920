type Read = (sign: string) => string;

/** Longer ones are texts. A string that grows sign by sign is made faster than an array, as long as it is short. */
const longestWord = 50;

// Outside of `signMap`: the engine makes fast code for a function that is one and the same for all maps.
const codeFor = (code: number, codes: Uint16Array, read: Read) =>
  (codes[code] ||= read(String.fromCharCode(code)).charCodeAt(0));

/** Maps a text sign by sign, in UTF-16 units, so that offsets stay true. A text that has nothing to map is answered itself. */
export function signMap(read: Read): (text: string) => string {
  const codes = new Uint16Array(0x10000); // filled as signs are met
  return (text) => {
    let same = 0;
    while (same < text.length && codeFor(text.charCodeAt(same), codes, read) === text.charCodeAt(same)) same++;
    if (same === text.length) return text;
    if (text.length <= longestWord) {
      let mapped = text.slice(0, same);
      for (let at = same; at < text.length; at++)
        mapped += String.fromCharCode(codeFor(text.charCodeAt(at), codes, read));
      return mapped;
    }
    const mapped = new Uint16Array(text.length);
    for (let at = 0; at < text.length; at++) mapped[at] = codeFor(text.charCodeAt(at), codes, read);
    return Buffer.from(mapped.buffer).toString('utf16le');
  };
}
