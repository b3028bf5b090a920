import type { NameText } from './name-text';

/** Whether a text names nobody, but a party of a contract or a case: "Tenant", "Le Bailleur". */
export function isOnlyParty(text: string, { describe, words: { strategy } }: NameText): boolean {
  const words = (text.match(/[\p{L}\p{M}]+/gu) ?? []).map(describe);
  return (
    words.some(({ isParty }) => isParty) &&
    words.every(({ isParty, mayBeName, norm }) => isParty || !(mayBeName || strategy.alsoNames.has(norm)))
  );
}
