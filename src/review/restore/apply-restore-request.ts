/*
 * Restores an answer with the help of a stored snapshot and tells how far the project's snapshots
 * still fit its review. A request is checked, then a snapshot is chosen by the caller or
 * recognised from the answer, and its view drives the restoring. Refusals that are foreseen here
 * come back as a value with `ok: false` and a code, so callers must look at `ok` first.
 */
import type { Database } from '../../library/database';
import { loadReviewText } from '../../library/review-text';
import { isRecord } from '../../shared/is-record';
import { type PiiLabel, piiKinds, piiLabels } from '../../shared/pii';
import type {
  RestoreApplyResult,
  RestoreRefusal,
  RestoreResult,
  RestoreTokenInfo,
  SnapshotCurrency,
  SnapshotSummary,
} from '../../shared/restore';
import type { FormatVersion } from '../../shared/snapshot-tokens';
import { isId } from '../check-request';
import { readReviewMask } from '../review-spans';
import { computeContentKey } from './content-key';
import { findBrokenTokens } from './find-broken-tokens';
import { findNamespaces, restoreAnswerText } from './restore-answer-text';
import { RestoreSnapshotStore } from './restore-snapshot-store';

const maxAnswerLength = 500_000;

/** Their values are put back only when the user asks for it. */
const credentials: ReadonlySet<PiiLabel> = new Set(piiLabels.filter((label) => piiKinds[label].risk === 'credential'));

type SnapshotKeys = Pick<SnapshotSummary, 'formatVersion' | 'contentKey' | 'sourceHash'>;

/** Compares snapshots with the review as it is now. */
function compareWithReview(db: Database, projectId: string): (snapshot: SnapshotKeys) => SnapshotCurrency {
  // Text and mask are read and hashed once here; the function returned only compares, which keeps
  // a long list of snapshots cheap.
  const { text } = loadReviewText(db, projectId);
  const mask = readReviewMask(db, projectId);
  const keyOf = (version: FormatVersion) => computeContentKey(text, mask, version);
  // The version is part of the content key, so a snapshot must be compared with the key of its own
  // version. If only the mask has changed, `current` is false while `sourceCurrent` stays true.
  const keys = { 1: keyOf(1), 2: keyOf(2) };
  return ({ formatVersion, contentKey, sourceHash }) => ({
    current: keys[formatVersion].contentKey === contentKey,
    sourceCurrent: keys[formatVersion].sourceHash === sourceHash,
  });
}

export function listSnapshotsWithCurrency(db: Database, projectId: string): (SnapshotSummary & SnapshotCurrency)[] {
  const snapshots = new RestoreSnapshotStore(db).listForProject(projectId);
  // Without snapshots there is nothing to compare, so the text isn't loaded or hashed.
  if (snapshots.length === 0) return [];
  const currencyOf = compareWithReview(db, projectId);
  return snapshots.map((snapshot) => ({ ...snapshot, ...currencyOf(snapshot) }));
}

const refuse = (code: string, more: Partial<RestoreRefusal> = {}): RestoreRefusal => ({ ok: false, code, ...more });

/** The one snapshot of the project that the answer itself names. */
function recogniseSnapshot(snapshots: readonly SnapshotSummary[], answer: string): string | RestoreRefusal {
  const namespaces = findNamespaces(answer);
  // A code also counts when its token was split or otherwise damaged. Codes of other projects drop
  // out here: an answer with one code of this project and one foreign code still gives a single
  // match.
  const own = snapshots
    .filter(({ namespace }) => namespaces.includes(namespace) || findBrokenTokens(answer, namespace).length > 0)
    .map(({ id }) => id);
  if (own.length === 1) return own[0]!;
  if (own.length > 1) return refuse('CHOOSE_SNAPSHOT', { candidates: own });
  // Reached only without a match: either the answer names codes that no snapshot of this project
  // has, or it names none.
  return namespaces.length > 0 ? refuse('UNKNOWN_CODE', { namespaces }) : refuse('NO_CODE');
}

/** Puts the real values back into an AI's answer, or says in a code why that can't be done. */
export function applyRestoreRequest(db: Database, request: unknown): RestoreApplyResult | RestoreRefusal {
  if (!isRecord(request)) return refuse('INVALID_REQUEST');
  const { projectId, answer, snapshotId: chosen, revealCredentials = false } = request;
  if (!isId(projectId) || typeof answer !== 'string') return refuse('INVALID_REQUEST');
  // Only a real boolean may reveal credentials; a string such as "true" is refused.
  if ((chosen !== undefined && !isId(chosen)) || typeof revealCredentials !== 'boolean')
    return refuse('INVALID_REQUEST');
  if (answer.length > maxAnswerLength) return refuse('ANSWER_TOO_LONG');

  const store = new RestoreSnapshotStore(db);
  const snapshots = store.listForProject(projectId);
  // A chosen snapshot wins even if the answer names another one. Recognition gives either an id,
  // which is a string, or a refusal, which the next line passes on.
  const snapshotId = chosen ?? recogniseSnapshot(snapshots, answer);
  if (typeof snapshotId !== 'string') return snapshotId;
  const snapshot = store.loadRestoreView(projectId, snapshotId);
  if (!snapshot) return refuse('SNAPSHOT_NOT_FOUND');

  const { header, view } = snapshot;
  // The set lists the labels to hold back, so an empty one lets credentials through.
  const result = restoreAnswerText(answer, view, revealCredentials ? new Set() : credentials);
  const [foreign, ...others] = result.foreignNamespaces;
  // Suggests another snapshot only when exactly one foreign code was found and this project has
  // it; with two, the choice would be a guess.
  const suggestion = others.length === 0 && snapshots.find(({ namespace }) => namespace === foreign);
  return {
    ok: true,
    snapshotId,
    namespace: header.namespace,
    recognised: chosen === undefined,
    legacyGrouping: header.legacyGrouping,
    ...compareWithReview(db, projectId)(header),
    result,
    tokenInfo: describeTokens(store, projectId, snapshotId, result),
    ...(suggestion && { suggestion: { snapshotId: suggestion.id, createdAt: suggestion.createdAt } }),
  };
}

/** For each token of the answer, the forms in which the document writes its value: the user may need another one. */
function describeTokens(
  store: RestoreSnapshotStore,
  projectId: string,
  snapshotId: string,
  { diagnostics }: Pick<RestoreResult, 'diagnostics'>,
): Record<string, RestoreTokenInfo> {
  // Withheld tokens are left out of this lookup, so the stored forms of a credential aren't sent
  // along. They still get an entry below, with no forms and `wordFormMayDiffer` false.
  const restored = diagnostics.filter(({ kind }) => kind === 'exact' || kind === 'normalised');
  const formsByBody = store.originalFormsByBody(
    projectId,
    snapshotId,
    restored.map(({ body }) => body!),
  );
  const info: Record<string, RestoreTokenInfo> = {};
  for (const { kind, body, label } of diagnostics) {
    const isKnown = kind === 'exact' || kind === 'normalised' || kind === 'withheld';
    // A token that occurs several times is described once, by its first diagnostic.
    if (!isKnown || info[body!]) continue;
    const forms = formsByBody.get(body!) ?? [];
    info[body!] = { label: label!, forms, wordFormMayDiffer: forms.length > 1 };
  }
  return info;
}
