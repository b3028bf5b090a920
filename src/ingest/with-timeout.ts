import { logEvent } from '../shared/logging/log-event';

/** Waits for a clean-up step, at most `ms`. Its failure is logged and never stops the caller. */
export async function withTimeout(step: Promise<unknown>, ms: number, stepName: string): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const late = new Promise((_, reject) => {
    timer = setTimeout(() => reject(new Error(`${stepName} timed out after ${ms}ms`)), ms);
  });
  try {
    await Promise.race([step, late]);
  } catch (error) {
    logEvent('pipeline.step.failed', { step: stepName }, error);
  } finally {
    clearTimeout(timer);
  }
}
