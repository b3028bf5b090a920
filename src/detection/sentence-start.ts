import { wordSet } from './word-set';

/** Abbreviations whose dot ends no sentence. */
const abbreviations = wordSet(`
  ul al os pl nr mec adw dr ok np tj tzn sw ks ob ppor zm zl gr im pt wg ww ur mr mrs ms st no vs inc co corp jr sr cf eg ie
  hr fr ca evtl av bd bc judr dott prof hab inz mgr lek med doc por kpt mjr plk gen kom insp tel fax ust art pkt poz str
  godz tys mln mld rev hon sgt lt capt nos vol dept ltd abs bzw usw ggf nachf geb verh mme mlle mm sra srta dra dna avda
  sig sigra avv ing geom rag arch
`);

const beforeSentence = /[ \t\u00a0\u202f"'„“”«»‘’([{*•–—¹²³⁰⁴-⁹-]/;
const wordBehind = /[\p{L}\p{M}]+$/u;

/** Whether a sentence, a line or the text begins here, quotes and the signs of list items and footnotes aside. */
export function startsSentence(text: string, start: number): boolean {
  let at = start - 1;
  while (at >= 0 && beforeSentence.test(text[at]!)) at--;
  if (text[at] !== '.') return at < 0 || /[\r\n!?…]/.test(text[at]!);
  const word = wordBehind.exec(text.slice(Math.max(0, at - 12), at))?.[0];
  return !word || (word.length > 1 && !abbreviations.has(word.toLowerCase()));
}
