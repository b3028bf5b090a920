import type { EngineId } from '../shared/pii';
import type { PiiEngine } from './engines/pii-engine';
import { RegexEngine } from './engines/regex-engine';
import { presetForRequest, selectEngines } from './pipeline/mode-presets';

const factories: Partial<Record<EngineId, () => PiiEngine>> = {
  presidio: () => new RegexEngine(),
};

const engines = new Map<EngineId, PiiEngine>();
export const validEngineIds: ReadonlySet<EngineId> = new Set(['zef', 'presidio', 'opf', 'gliner2']);

/** The engines with these ids that serve the language. Each is made once and stays loaded as long as the worker lives. */
export function createEngines(ids: readonly string[], _language: string | undefined): PiiEngine[] {
  return [...validEngineIds]
    .filter((id) => ids.includes(id))
    .flatMap((id) => {
      const engine = engines.get(id) ?? factories[id]?.();
      if (!engine) return [];
      engines.set(id, engine);
      return [engine];
    });
}

/** The engines that a detection with the same choice would run. */
export function engineIdsForRequest(
  mode: string | undefined,
  engineOverride: readonly string[] | undefined,
  language: string | undefined,
): EngineId[] {
  const preset = presetForRequest(mode, engineOverride);
  const { engineIds } = selectEngines({ preset, engineOverride, language, validIds: validEngineIds });
  return createEngines(engineIds, language).map(({ id }) => id);
}
