import { signMap } from '../sign-map';
import type { EchoStrategy } from './echo-strategy';

type Folding = Pick<EchoStrategy, 'language' | 'diacriticInsensitive' | 'normChar'>;

const folds = new WeakMap<Folding['normChar'], (text: string) => string>();

/** The text in small letters, folded as its language wants it. Every offset into the result is one into the text. */
export function foldEchoText(text: string, { language, diacriticInsensitive, normChar }: Folding): string {
  let fold = folds.get(normChar);
  if (!fold) {
    fold = signMap((sign) => {
      const folded = (diacriticInsensitive ? normChar(sign) : sign).replace('İ', 'i').toLowerCase();
      if (folded.length === 1) return folded;
      throw new Error(`Folding changed the length of a letter from 1 to ${folded.length} (lang=${language})`);
    });
    folds.set(normChar, fold);
  }
  return fold(text);
}
