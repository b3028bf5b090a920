/*
 * Checks an untyped detection request field by field and gives back a typed one. It throws at the
 * first bad field, with the channel's name in front.
 */
import type { RequestChannel } from '../../shared/channels';
import { isRecord } from '../../shared/is-record';
import { asRedactionMode } from '../../shared/pii';
import type { DetectRun } from '../../shared/review';
import { assertProjectId } from '../check-request';

/** A project and what its next detection will run with, as the window sent them. */
export function validateDetectRequest(payload: unknown, channel: RequestChannel): { projectId: string } & DetectRun {
  if (!isRecord(payload)) throw new Error(`${channel}: the payload must be an object`);
  const { projectId, mode, engines, keepDecisions } = payload;
  assertProjectId(projectId, channel);
  // Null counts as not given, here and for engines.
  if (mode != null && !asRedactionMode(mode)) throw new Error(`${channel}: unknown mode`);
  const isEngineId = (id: unknown) => typeof id === 'string' && /^[a-z0-9_-]{1,32}$/.test(id);
  if (engines != null && !(Array.isArray(engines) && engines.length <= 8 && engines.every(isEngineId)))
    throw new Error(`${channel}: engines must be a list of at most 8 engine ids`);
  // An empty engine list becomes undefined, so it does not count as a choice of engines. For
  // keepDecisions only a literal true counts, not 1 or "true".
  return {
    projectId,
    mode: asRedactionMode(mode) ?? undefined,
    engines: engines?.length ? engines : undefined,
    keepDecisions: keepDecisions === true,
  };
}
