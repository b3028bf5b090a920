/*
 * Answers a restore request from a small fixed table instead of a real snapshot. The answer is
 * split into plain text and tokens, each token is classed by `kindOf`, and the class decides
 * whether its value or the token itself goes into the segments. Segments point to their
 * diagnostics by index, and the counts and the overall review flag are derived from those
 * diagnostics at the end.
 */
import type { PiiLabel } from '../../shared/pii';
import {
  type RestoreApplyRequest,
  type RestoreApplyResult,
  type RestoreDiagnostic,
  type RestoreKind,
  type RestoreRefusal,
  type RestoreSegment,
  restoreKinds,
} from '../../shared/restore';

const values: Readonly<Record<string, readonly [label: PiiLabel, ...forms: string[]]>> = {
  PERSON_1: ['private_person', 'Mr Ferreira'],
  PERSON_2: ['private_person', 'Ines Okafor', 'Ms Okafor'],
  ADDRESS_1: ['private_address', '27 Harrow Lane, Leeds LS6 2QT'],
  SECRET_1: ['secret', 'i.okafor88'],
};

/**
 * The order of the tests matters: a token without the PV prefix is legacy even when its label is
 * known, and a secret is withheld before its spelling is looked at. "<pv_7k2qxm_person_2>" is
 * normalised, since it differs from its upper case form.
 */
function kindOf(token: string, label: PiiLabel | undefined, revealCredentials = false): RestoreKind {
  if (!/^<PV_/i.test(token)) return 'legacy';
  if (!label) return 'unknown';
  if (label === 'secret' && !revealCredentials) return 'withheld';
  return token === token.toUpperCase() ? 'exact' : 'normalised';
}

/** Restores an answer to the invented letter, in which "<PV_7K2QXM_PERSON_2>" stands for somebody. */
export function fakeRestore({ answer, revealCredentials }: RestoreApplyRequest): RestoreApplyResult | RestoreRefusal {
  if (!/<PV_/i.test(answer)) return { ok: false, code: 'NO_CODE' };
  const diagnostics: RestoreDiagnostic[] = [];
  // The one capturing group makes `split` keep the tokens, so they stand at odd places with text,
  // perhaps empty, on both sides.
  const pieces = answer.split(/(<(?:PV_\w{6}_)?[A-Z]+_\d+>)/i);
  const segments = pieces.map((text, at): RestoreSegment => {
    if (at % 2 === 0) return { kind: 'text', text };
    // "<PV_7K2QXM_PERSON_2>" becomes "PERSON_2"; the g flag is needed to strip both ends.
    const body = text.replace(/^<(PV_\w{6}_)?|>$/gi, '').toUpperCase();
    const [label, value] = values[body] ?? [];
    const kind = kindOf(text, label, revealCredentials);
    const attachedAfter = /^[a-z]+/.exec(pieces[at + 1]!)?.[0];
    // An exact token needs a look only when small letters follow it directly, as in
    // "<PV_7K2QXM_PERSON_2>s".
    const needsReview = kind !== 'withheld' && (kind !== 'exact' || attachedAfter !== undefined);
    const place = { answerStart: 0, answerEnd: 0, restoredStart: 0, restoredEnd: 0 };
    // `push` returns the new length, so one less is the index of this diagnostic.
    const diagnostic = diagnostics.push({ kind, raw: text, body, label, attachedAfter, needsReview, ...place }) - 1;
    const isRestored = kind === 'exact' || kind === 'normalised';
    return isRestored ? { kind: 'value', text: value!, diagnostic } : { kind: 'kept', text, diagnostic };
  });
  const count = (kind: RestoreKind) => [kind, diagnostics.filter((place) => place.kind === kind).length];
  return {
    ok: true,
    snapshotId: 's1',
    namespace: '7K2QXM',
    recognised: true,
    legacyGrouping: false,
    current: true,
    sourceCurrent: true,
    tokenInfo: Object.fromEntries(
      Object.entries(values).map(([body, [label, ...forms]]) => [
        body,
        { label, forms, wordFormMayDiffer: forms.length > 1 },
      ]),
    ),
    result: {
      formatVersion: 1,
      segments,
      diagnostics,
      counts: Object.fromEntries(restoreKinds.map(count)) as Record<RestoreKind, number>,
      foreignNamespaces: [],
      needsReview: diagnostics.some(({ needsReview }) => needsReview),
    },
  };
}
