import type { DescribeWord } from '../vocabulary/describe-word';
import { isParticle } from '../vocabulary/particles';
import { beforeOwnName } from './company-patterns';
import type { EngineSpan } from './pii-engine';

/**
 * Takes a company apart that a person stands before, "Peter Marlowe of Brightwater Ltd": whoever wants to read the
 * companies of a text hides its people still. "Bank of Scotland plc" and "Peter Jones and Partners Ltd" stay one.
 */
export function separateCompany(span: EngineSpan, describe: DescribeWord): EngineSpan[] {
  const { text, start } = span;
  const part = (from: number, to: number) => ({ start: start + from, end: start + to, text: text.slice(from, to) });
  let name = { from: 0, to: 0, words: 0, isSomebody: false };
  for (const { 0: written, index } of text.matchAll(/[\p{L}\p{M}'’-]+/gu)) {
    const word = describe(written);
    if (word.isOrg) return [span]; // "Kanzlei Peter Marlowe und Anna Reed"
    const to = index + written.length;
    const isInitial = /^\p{Lu}$/u.test(written) && text[to] === '.';
    const mayBelong = isInitial || word.isTitle || word.mayBeName || (name.words === 1 && isParticle.test(written));
    const goesOn = name.words > 0 && /^\.?\s*$/.test(text.slice(name.to, index));
    if (!mayBelong || !goesOn) name = { from: index, to, words: 0, isSomebody: false };
    if (!mayBelong) continue;
    name.to = to;
    if (!isParticle.test(written)) name.words++;
    name.isSomebody ||= isInitial || word.isTitle || word.isFirstName;
    const joint = name.words > 1 && name.isSomebody && !isInitial && beforeOwnName.exec(text.slice(to));
    if (!joint) continue;
    const company = { ...span, ...part(to + joint[0].length, text.length) };
    return [{ ...span, ...part(name.from, to), label: 'private_person' }, ...separateCompany(company, describe)];
  }
  return [span];
}
