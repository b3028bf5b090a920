/*
 * Finds e-mail addresses with the rule the engines use, and links with a pattern of its own, both
 * as offsets into the given text.
 */
import { compileRule } from '../engines/compile-rules';
import { acceptMatch } from '../engines/match-rule';
import { addressesOnTheNet } from '../engines/rules/net';
import type { ResidualFind } from './residual-find';

const email = compileRule(addressesOnTheNet.find(({ id }) => id === 'email')!, 'everywhere');

/** E-mail addresses, as the rules know them. */
export function* findEmails(text: string): Generator<ResidualFind> {
  for (const match of text.matchAll(email.value)) {
    const found = acceptMatch(text, match, email);
    if (found) yield { start: found.start, end: found.end, kind: 'email', label: 'private_email', score: 0.9 };
  }
}

const link = /(?<![A-Za-z\d_])(?:https?:\/\/|www\.)[^\s<>"'`)\]]+/gi;
const lastSign = /[^.,;:!?…»”’]/;
const hostPart = /^(?:https?:\/\/)?[^/?#]*/i;

/** Links. One that leads to a page tells more than one that only names a site. */
export function* findLinks(text: string): Generator<ResidualFind> {
  for (const { 0: match, index: start } of text.matchAll(link)) {
    let length = match.length;
    // Signs that end a sentence are not part of the link. The loop stops at the latest at a letter
    // of "http" or "www", which every match begins with.
    while (!lastSign.test(match[length - 1]!)) length--;
    const url = match.slice(0, length);
    if (!url.includes('.')) continue;
    const score = /[/?#=]/.test(url.replace(hostPart, '')) ? 0.6 : 0.45;
    yield { start, end: start + length, kind: 'url', label: 'private_url', score };
  }
}
