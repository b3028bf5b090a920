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
 * Restores the answer to the invented letter: "<PV_7K2QXM_PERSON_2>" exactly, in lower case or without its code with a
 * remark. An answer with "?" for a code leaves the choice to the user.
 */
export function fakeRestore({ answer, revealCredentials }: RestoreApplyRequest): RestoreApplyResult | RestoreRefusal {
  if (answer.includes('<PV_?')) return { ok: false, code: 'CHOOSE_SNAPSHOT', candidates: ['s1', 's2'] };
  if (!/<PV_/i.test(answer)) return { ok: false, code: 'NO_CODE' };
  const segments: RestoreSegment[] = [];
  const diagnostics: RestoreDiagnostic[] = [];
  const counts = Object.fromEntries(restoreKinds.map((kind) => [kind, 0])) as Record<RestoreKind, number>;
  const pieces = answer.split(/(<(?:PV_\w{6}_)?[A-Z]+_\d+>)/i);
  for (const [at, text] of pieces.entries()) {
    if (at % 2 === 0) {
      segments.push({ kind: 'text', text });
      continue;
    }
    const body = text.replace(/^<(PV_\w{6}_)?|>$/gi, '').toUpperCase();
    const [label, value] = values[body] ?? [];
    const attachedAfter = /^[a-z]+/.exec(pieces[at + 1]!)?.[0];
    const kind: RestoreKind = !/^<PV_/i.test(text)
      ? 'legacy'
      : !label
        ? 'unknown'
        : label === 'secret' && !revealCredentials
          ? 'withheld'
          : text === text.toUpperCase()
            ? 'exact'
            : 'normalised';
    const isRestored = kind === 'exact' || kind === 'normalised';
    const needsReview = kind !== 'withheld' && (kind !== 'exact' || attachedAfter !== undefined);
    counts[kind]++;
    const place = { answerStart: 0, answerEnd: 0, restoredStart: 0, restoredEnd: 0 };
    segments.push({
      kind: isRestored ? 'value' : 'kept',
      text: isRestored ? value! : text,
      diagnostic: diagnostics.length,
    });
    diagnostics.push({ kind, raw: text, body, label, attachedAfter, needsReview, ...place });
  }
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
      counts,
      foreignNamespaces: [],
      needsReview: counts.exact < diagnostics.length,
    },
  };
}
