import type { DetectedSpan, RedactionMode } from '../../shared/pii';
import type { SpanDecision } from '../../shared/review';
import { openTestReview } from './test-review';

/** A document whose review was frozen in this mode, for tests of what leaves Quorvan. */
export async function openFrozenReview(text: string, finds: readonly DetectedSpan[], mode: RedactionMode) {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  await review.detect(projectId, finds);
  review.db.prepare('UPDATE projects SET redaction_mode = ?').run(mode);

  /** Freezes the review with the same decision on every find. */
  async function freeze(decision: SpanDecision) {
    const { spans, revision } = await review.call('review:load', { projectId });
    const decided = spans.map((span) => ({ ...span, decision }));
    const reply = await review.call('restore:freeze', { projectId, spans: decided, expectedRevision: revision });
    if (!reply.ok) throw new Error(reply.code);
    return { projectId, snapshotId: reply.snapshotId, code: reply.namespace };
  }

  return {
    ...review,
    ...(await freeze('accepted')),
    freeze,
    /** Where the text went, the last first. */
    uses: async () => {
      const reply = await review.call('restore:listSnapshots', { projectId });
      return reply.ok ? reply.snapshots.flatMap(({ uses }) => uses) : [];
    },
  };
}
