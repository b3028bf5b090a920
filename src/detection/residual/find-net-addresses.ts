import type { ResidualFind } from './residual-find';

const domain = /(?:[\p{L}\p{N}-]+\.)+\p{L}{2,}/uy;
const inMailbox = /[\p{L}\p{N}._%+-]/u;
const letterOrDigit = /[\p{L}\p{N}]/u;

/** E-mail addresses. Each "@" is looked at once and the text before it read backwards: a long word costs no more. */
export function* findEmails(text: string): Generator<ResidualFind> {
  let from = 0;
  for (let at = text.indexOf('@'); at >= 0; at = text.indexOf('@', at + 1)) {
    let start = at;
    for (let i = at - 1; i >= from && inMailbox.test(text[i]!); i--) if (letterOrDigit.test(text[i]!)) start = i;
    domain.lastIndex = at + 1;
    if (start < at && domain.test(text)) {
      yield { start, end: domain.lastIndex, kind: 'email', label: 'private_email', score: 0.9 };
      from = domain.lastIndex;
    }
  }
}

const link = /(?<![A-Za-z\d_])(?:https?:\/\/|www\.)[^\s<>"'`)\]]+/gi;
const lastSign = /[^.,;:!?…»”’]/;
const hostPart = /^(?:https?:\/\/)?[^/?#]*/i;

/** Links. One that leads to a page tells more than one that only names a site. */
export function* findLinks(text: string): Generator<ResidualFind> {
  for (const { 0: match, index: start } of text.matchAll(link)) {
    let length = match.length;
    while (!lastSign.test(match[length - 1]!)) length--;
    const url = match.slice(0, length);
    if (!url.includes('.')) continue;
    const score = /[/?#=]/.test(url.replace(hostPart, '')) ? 0.6 : 0.45;
    yield { start, end: start + length, kind: 'url', label: 'private_url', score };
  }
}
