/*
 * Starts all engines at once and reports one shared percentage whenever any of them moves. An
 * engine that fails is logged and doesn't stop the others, so the promise resolves even then and
 * callers have to ask each engine whether it is ready.
 */
import type { DetectProgress } from '../shared/detection-messages';
import { errorMessageOf } from '../shared/logging/errors';
import { sanitizeLogText } from '../shared/logging/sanitize';
import type { PiiEngine } from './engines/pii-engine';
import { workerLog } from './worker-log';

/** Loads engines side by side, telling how far all of them are together: from 5 to 50 percent of a detection. */
export async function loadEngines(
  engines: readonly PiiEngine[],
  onProgress: (progress: Pick<DetectProgress, 'pct' | 'phase' | 'engineId'>) => void,
): Promise<void> {
  const percents = new Map(engines.map(({ id }) => [id, 0]));
  const report = ({ id }: PiiEngine, percent: number) => {
    percents.set(id, percent);
    const sum = [...percents.values()].reduce((total, each) => total + each, 0);
    // With two engines at 100 and 50, the sum is 150 of 200: 5 + 0.75 * 45 gives 39 after
    // rounding.
    const pct = Math.min(50, Math.round(5 + (sum / (engines.length * 100)) * 45));
    onProgress({ pct, phase: 'loading', engineId: id });
  };
  await Promise.all(
    engines.map(async (engine) => {
      try {
        await engine.load?.((percent) => report(engine, percent));
        report(engine, 100);
        workerLog(`${engine.id} ready=${engine.isReady()}`);
      } catch (error) {
        // The failed engine keeps its last percentage, so the total may end below 50.
        workerLog(`${engine.id} failed to load: ${sanitizeLogText(errorMessageOf(error))}`);
      }
    }),
  );
}
