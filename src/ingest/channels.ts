/*
 * Hands the same dependencies to eight registrars, each of which adds its own group of requests;
 * no request is handled here.
 */
import { registerChapterHandlers, registerContentVersionHandlers } from './chapter-channels';
import { registerDocumentProbeHandlers } from './document-probe-channels';
import type { IngestDependencies } from './ingest-dependencies';
import { registerLanguageHandlers } from './languages/language-channels';
import { registerOcrHandlers } from './ocr-run/ocr-channels';
import { registerOllamaHandlers } from './ollama/ollama-channels';
import { registerParsingHandlers } from './parsing-channels';
import { registerPipelineHandlers } from './pipeline/pipeline-channels';

/** Registers all requests about the content of documents: import, pages, reading them, chapters. Call it once. */
export function registerIngestChannels(deps: IngestDependencies): void {
  registerParsingHandlers(deps);
  registerOcrHandlers(deps);
  registerChapterHandlers(deps);
  // Lives in the same module as the chapter handlers but is registered apart. Leaving it out would
  // take away the requests for further languages and extraction jobs.
  registerContentVersionHandlers(deps);
  registerLanguageHandlers(deps);
  registerDocumentProbeHandlers(deps);
  registerPipelineHandlers(deps);
  registerOllamaHandlers(deps);
}
