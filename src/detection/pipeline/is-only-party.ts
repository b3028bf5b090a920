import { getEchoStrategy } from '../profiles/registry';
import { wordDescriber } from '../vocabulary/describe-word';

/** Whether a text names nobody, but a party of a contract or a case: "Tenant", "Le Bailleur". */
export function isOnlyParty(text: string, language: string): boolean {
  const strategy = getEchoStrategy(language);
  const words = (text.match(/[\p{L}\p{M}]+/gu) ?? []).map(wordDescriber(language));
  return (
    words.some(({ isParty }) => isParty) &&
    words.every(({ isParty, mayBeName, norm }) => isParty || !(mayBeName || strategy.alsoNames.has(norm)))
  );
}
