import type { RestoreRefusal } from '../../shared/restore';

/** For `catch`: a call that fails on its way counts as refused. */
export function asRefusal(error: unknown): RestoreRefusal {
  console.error('review: a call failed', error);
  return { ok: false, code: 'INTERNAL' };
}
