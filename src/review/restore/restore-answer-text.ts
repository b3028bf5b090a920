import type { PiiLabel } from '../../shared/pii';
import { findPlaceholderTokens } from '../../shared/placeholder-tokens';
import {
  type RestoreDiagnostic,
  type RestoreKind,
  type RestoreNormalisation,
  type RestoreResult,
  type RestoreSegment,
  restoreKinds,
} from '../../shared/restore';
import { isNamespaceCode, tokenText } from '../../shared/snapshot-tokens';
import { explainTokenLike, findTokenLike } from './explain-token-like';
import { findBrokenTokens } from './find-broken-tokens';
import type { RestoreView } from './restore-snapshot-store';

const maxAttached = 64;

/** The snapshots that the token-like texts of an answer name, in order. */
export function findNamespaces(answer: string): string[] {
  const codes = findTokenLike(answer).map(({ namespace }) => namespace ?? '');
  return [...new Set(codes.filter(isNamespaceCode))];
}

/** A token-like stretch of an answer, before it has a place in the restored text. */
type Finding = Omit<RestoreDiagnostic, 'restoredStart' | 'restoredEnd' | 'needsReview'>;

const kindsOfRewriting: readonly (readonly [RestoreNormalisation, RegExp])[] = [
  ['html_entity', /&(?:lt|gt|#60|#62);/i],
  ['unicode_escape', /\\u003[ce]/i],
  ['markdown_escape', /\\[<>_[\]]/],
  ['whitespace', /[ \t]/],
];

/** How a token was rewritten on its way through the AI. */
function describeRewriting(raw: string, token: string): RestoreNormalisation[] {
  const words = raw.replace(/&(?:lt|gt);|\\u003[ce]|[\\<>[\]]/gi, '').trim();
  const kinds = kindsOfRewriting.filter(([, pattern]) => pattern.test(raw)).map(([kind]) => kind);
  if (words !== words.toUpperCase()) kinds.push('case');
  if (words.toUpperCase().replace(/[ \t]/g, '_') !== token.slice(1, -1)) kinds.push('label_words');
  return kinds;
}

function findTokens(answer: string, view: RestoreView, withholdLabels: ReadonlySet<PiiLabel>): Finding[] {
  const { namespace } = view;
  const bodies = new Map([...view.tokens.keys()].map((body) => [tokenText(namespace, body), body]));
  const { matches, ambiguous } = findPlaceholderTokens(answer, bodies, 'narrow');
  const place = ({ start, end, raw }: { start: number; end: number; raw: string }) => ({
    answerStart: start,
    answerEnd: end,
    raw,
    namespace,
  });
  return [
    ...matches.map((match): Finding => {
      const body = bodies.get(match.token)!;
      const { label } = view.tokens.get(body)!;
      const found = { ...place(match), body, label };
      if (withholdLabels.has(label)) return { ...found, kind: 'withheld' };
      if (match.raw === match.token) return { ...found, kind: 'exact' };
      return { ...found, kind: 'normalised', normalisations: describeRewriting(match.raw, match.token) };
    }),
    ...ambiguous.map(
      (match): Finding => ({
        ...place(match),
        kind: 'ambiguous',
        candidates: match.tokens.map((token) => bodies.get(token)!),
      }),
    ),
  ].sort((a, b) => a.answerStart - b.answerStart);
}

/** Token-like stretches that the search for tokens left over, each with the reason why it is none. */
function explainRest(answer: string, tokens: readonly Finding[], view: RestoreView): Finding[] {
  let gapStart = 0;
  return [...tokens, { answerStart: answer.length, answerEnd: answer.length }].flatMap(({ answerStart, answerEnd }) => {
    const offset = gapStart;
    gapStart = answerEnd;
    const gap = answer.slice(offset, answerStart);
    const place = ({ start, raw }: { start: number; raw: string }) => ({
      raw,
      answerStart: offset + start,
      answerEnd: offset + start + raw.length,
    });
    const explained = findTokenLike(gap).flatMap((found) => {
      const explanation = explainTokenLike(found, view);
      return explanation ? { ...explanation, ...place(found) } : [];
    });
    const { namespace } = view;
    const broken = findBrokenTokens(gap, namespace).map(
      (found): Finding => ({ kind: 'malformed', namespace, ...place(found) }),
    );
    return [...explained, ...broken]; // of two at one place, the first counts
  });
}

const isRestored = (kind: RestoreKind) => kind === 'exact' || kind === 'normalised';

/** Letters that touch a value are an ending of it, but not in scripts that write no blanks between words. */
const attachable = String.raw`(?:(?![\p{scx=Han}\p{scx=Hira}\p{scx=Kana}\p{scx=Thai}\p{scx=Laoo}\p{scx=Khmr}\p{scx=Mymr}])[\p{L}\p{M}\p{N}])+`;
const attachedAtEnd = new RegExp(`${attachable}$`, 'u');
const attachedAtStart = new RegExp(`^${attachable}`, 'u');

/** The letters that touch a restored token: an ending may have been meant for another form of the word. */
function findAttached(answer: string, { answerStart, answerEnd }: Finding) {
  const [attachedBefore] = answer.slice(Math.max(0, answerStart - maxAttached), answerStart).match(attachedAtEnd) ?? [];
  const [attachedAfter] = answer.slice(answerEnd, answerEnd + maxAttached).match(attachedAtStart) ?? [];
  return { ...(attachedBefore && { attachedBefore }), ...(attachedAfter && { attachedAfter }) };
}

/**
 * Puts back the values that the tokens of one snapshot stand for, also where the AI damaged the tokens. Everything
 * else that looks like a token stays as written, with the reason.
 */
export function restoreAnswerText(
  answer: string,
  view: RestoreView,
  withholdLabels: ReadonlySet<PiiLabel>,
): RestoreResult {
  const tokens = findTokens(answer, view, withholdLabels);
  const findings = [...tokens, ...explainRest(answer, tokens, view)].sort((a, b) => a.answerStart - b.answerStart);

  const segments: RestoreSegment[] = [];
  const diagnostics: RestoreDiagnostic[] = [];
  let answerEnd = 0;
  let restoredEnd = 0;
  const append = (segment: RestoreSegment) => {
    if (!segment.text && segment.kind === 'text') return;
    segments.push(segment);
    restoredEnd += segment.text.length;
  };
  for (const finding of findings) {
    if (finding.answerStart < answerEnd) continue;
    append({ kind: 'text', text: answer.slice(answerEnd, finding.answerStart) });
    answerEnd = finding.answerEnd;
    const restored = isRestored(finding.kind);
    const attached = restored ? findAttached(answer, finding) : {};
    const restoredStart = restoredEnd;
    append({
      kind: restored ? 'value' : 'kept',
      text: restored ? view.tokens.get(finding.body!)!.representative : finding.raw,
      diagnostic: diagnostics.length,
    });
    const isPlain = ['exact', 'withheld', 'source_literal'].includes(finding.kind);
    const needsReview = !isPlain || Object.keys(attached).length > 0;
    diagnostics.push({ ...finding, ...attached, restoredStart, restoredEnd, needsReview });
  }
  append({ kind: 'text', text: answer.slice(answerEnd) });

  const ofKind = (kind: RestoreKind) => diagnostics.filter((diagnostic) => diagnostic.kind === kind);
  return {
    formatVersion: view.formatVersion,
    segments,
    diagnostics,
    counts: Object.fromEntries(restoreKinds.map((kind) => [kind, ofKind(kind).length])) as Record<RestoreKind, number>,
    foreignNamespaces: [...new Set(ofKind('wrong_snapshot').map(({ namespace }) => namespace!))],
    needsReview: diagnostics.some(({ needsReview }) => needsReview),
  };
}
