/**
 * What Ghostscript 10.0 makes of signs for several letters: the bytes of "fi" or "ti" change places, after one letter or
 * from the first on, and what follows a third letter or a lam is added up.
 */
const mixedUp = /昀[케툀]|[昀椀氀琀樀]{2,3}|(?<=[a-z])[昀椀氀琀樀]|[\u448B\u4422\u4423\u4425\u4427]/g;
const addedUp: Readonly<Record<string, string>> = { 昀케: 'ffi', 昀툀: 'ffl', '\u448B': 'له' };

/** "fi" and "fl" as some fonts number them for themselves. Elsewhere the same signs are arrows. */
const privateLigatures = /(?<=\p{L})[\uF0DE\uF0DF\uF001\uF002]|[\uF0DE\uF0DF\uF001\uF002](?=\p{Ll})/gu;
const isFi = (sign: string): boolean => sign === '\uF0DE' || sign === '\uF001';

export const withoutMixedUp = (text: string): string =>
  text
    .replace(privateLigatures, (sign) => (isFi(sign) ? 'fi' : 'fl'))
    .replace(
      mixedUp,
      (letters) =>
        addedUp[letters] ??
        letters.replace(/./g, (letter) => {
          const code = letter.charCodeAt(0);
          return String.fromCharCode(code & 0xff ? 0x0600 + (code & 0xff) : code >> 8);
        }),
    );

/** The text of each sign in what is drawn at once. Between the signs stand the distances that differ from the usual. */
export const textOfSigns = (drawn: readonly ({ readonly unicode: string } | number | null)[]): string[] =>
  drawn.flatMap((sign) => (typeof sign === 'object' && sign ? withoutMixedUp(sign.unicode) : []));
