import type { EngineId } from '../shared/pii';
import { Gliner2Engine } from './engines/gliner2-engine';
import { OpfEngine } from './engines/opf-engine';
import type { PiiEngine } from './engines/pii-engine';
import { RegexEngine } from './engines/regex-engine';
import { ZefEngine } from './engines/zef-engine';
import { presetForRequest, selectEngines } from './pipeline/mode-presets';

const factories: Readonly<Record<EngineId, () => PiiEngine>> = {
  zef: () => new ZefEngine(),
  presidio: () => new RegexEngine(),
  opf: () => new OpfEngine(),
  gliner2: () => new Gliner2Engine(),
};

const engines = new Map<EngineId, PiiEngine>();
export const validEngineIds: ReadonlySet<EngineId> = new Set(['zef', 'presidio', 'opf', 'gliner2']);

/** The engines with these ids that serve the language. Each is made once and stays loaded as long as the worker lives. */
export function createEngines(ids: readonly string[], language: string | undefined): PiiEngine[] {
  return [...validEngineIds]
    .filter((id) => ids.includes(id))
    .map((id) => {
      const engine = engines.get(id) ?? factories[id]();
      engines.set(id, engine);
      return engine;
    })
    .filter((engine) => !(engine instanceof Gliner2Engine) || engine.supportsLanguage(language));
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
