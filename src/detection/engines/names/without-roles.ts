import { getEchoStrategy } from '../../profiles/registry';
import type { DescribeWord } from '../../vocabulary/describe-word';
import { isParticle } from '../../vocabulary/particles';
import { products } from '../../vocabulary/products';
import type { EngineSpan } from '../pii-engine';
import { withoutOrigin } from './person-name';

const firstWord = /^(M(?=\. )|\p{L}[\p{L}\p{M}'’-]+)[.,]?[ \t]+(?=\p{L})/u;

/**
 * A name without the titles and roles before it: "Anna Reed" of "Tenant Anna Reed". The last word stays,
 * unless the rule is none of the surest and nobody is called so: "Garda Station". Of German nouns, "Ein Neustart",
 * nothing does.
 */
export function withoutRoles(span: EngineSpan, language: string, describe: DescribeWord): EngineSpan[] {
  if (span.label !== 'private_person') return [span];
  const strategy = getEchoStrategy(language);
  let { start } = span;
  let text = withoutOrigin(span.text);
  const written = (text.match(/[\p{L}\p{M}-]+/gu) ?? []).map(describe);
  if (written[0]?.isArticle || written.every(({ isNoun }) => isNoun)) return [];
  // "Linux Kernel", but also "Ford Harrison"
  if (products.has(written[0]?.text ?? '') && !written.some((word) => word.isFirstName || word.looksLikeSurname))
    return [];
  let isSentence = false;
  for (let lead = firstWord.exec(text); lead; lead = firstWord.exec(text)) {
    const { isTitle, isRole, cap, allCaps, mayBeName, norm } = describe(lead[1]!);
    const isOrdinary =
      (cap || allCaps) &&
      !mayBeName &&
      !isParticle.test(lead[1]!) &&
      !strategy.alsoNames.has(norm) &&
      (text.includes(' ', lead[0].length) || strategy.openers?.has(norm)); // "Thanks Sean"
    if (!isTitle && !isRole && !isOrdinary) break;
    isSentence ||= !!isOrdinary;
    start += lead[0].length;
    text = text.slice(lead[0].length);
  }
  const behindInitial = /(?<= \p{Lu}\.)\s+\p{Lu}\p{Ll}+$/u.exec(text)?.[0]; // "Monserrat V. Se"
  if (behindInitial && !describe(behindInitial.trim()).mayBeName) text = text.slice(0, -behindInitial.length);
  const { cap, mayBeName, norm, isFirstName, looksLikeSurname } = describe(text);
  // "When Pageant": behind an ordinary word, one word alone must sound like a name.
  const isUnlikely = isSentence && !text.includes(' ') ? !isFirstName && !looksLikeSurname : cap && !mayBeName;
  if (isUnlikely && !strategy.alsoNames.has(norm) && span.confidence <= 0.8) return [];
  return [{ ...span, start, end: start + text.length, text }];
}
