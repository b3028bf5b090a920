import { setTimeout as sleep } from 'node:timers/promises';
import { logEvent } from '../shared/logging/log-event';

/** Waits for a clean-up step, at most `ms`. Its failure is logged and never stops the caller. */
export async function cleanUp(step: Promise<unknown>, ms: number, stepName: string): Promise<void> {
  const late = sleep(ms, undefined, { ref: false }).then(() => {
    throw new Error(`${stepName} timed out after ${ms}ms`);
  });
  await Promise.race([step, late]).catch((error) => logEvent('pipeline.step.failed', { step: stepName }, error));
}
