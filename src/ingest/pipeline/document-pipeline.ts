/*
 * Turns files into narration transcripts by two routes: scans go through an OCR session, and
 * documents with text of their own go through a parser. The format found for a file decides the
 * route, and the text and chapters from either end in enrichTranscript. One public method writes
 * the result to disk and returns its failures, one takes text documents only and can have a model
 * add structure, and one joins several files with a chapter for each. Both OCR sessions share one
 * signal, so a single abort reaches them both, and they are shut down in finally blocks.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { PDFPageProxy } from 'pdfjs-dist';
import { needsOCR, supportsMarkupEnrichment } from '../../shared/document-formats';
import type { PipelineProgress, PipelineStage, UnreadFile } from '../../shared/extraction';
import { logEvent } from '../../shared/logging/log-event';
import { builtInOcr } from '../../shared/ocr-providers';
import { mergePageQualities, type PageQuality } from '../../shared/page-quality';
import { percentOf } from '../../shared/percent-of';
import { cleanUp } from '../clean-up';
import { enrichTranscript, type TranscriptOptions } from '../narration/enrich-transcript';
import type { NarrationTranscript } from '../narration/transcript';
import { createOcrClient } from '../ocr/create-ocr-client';
import { ocrProviderAndModel } from '../ocr/ocr-config';
import type { OcrConfig, OcrEvent } from '../ocr/ocr-engine';
import { type CreateOcrClient, OcrSession } from '../ocr/ocr-session';
import { drawPdfPage } from '../pages/draw-pdf-page';
import { headingMark, type ParsedChapter, withDeeperHeadings } from '../parsed-chapter';
import { createParser } from '../readers/create-parser';
import type { ParseResult, ScannedPage } from '../readers/document-parser';
import { reasonUnread } from '../reason-unread';
import { enrichTextWithAI } from './enrich-text';
import { type OnStage, type ReadingStage, readScannedDocument } from './read-scanned-document';
import { readingFormat } from './reading-format';

type OnProgress = (done: number, total: number) => void;

export interface PipelineRunOptions {
  /** The file or folder to read. */
  readonly inputDir: string;
  readonly title?: string;
  readonly author?: string;
  /** Overrides what the file's name says. */
  readonly inputFormat?: string;
}

export interface TextExtractionOptions extends PipelineRunOptions {
  /** Has a language model show the document's structure, where the engine has one and the format has any. */
  readonly aiEnriched?: boolean;
}

export interface MixedDetails {
  /** What each file's chapter is called. */
  readonly fileTitles?: readonly string[];
  readonly title?: string;
  readonly author?: string;
}

/**
 * A transcript can come with success false: it is there when the failure came after it was made. A
 * cancelled run leaves it out.
 */
interface PipelineResult {
  readonly success: boolean;
  readonly errors: readonly unknown[];
  readonly transcript?: NarrationTranscript;
}

/** How well a scan among texts was read: a file of a mixed run, or a page of a PDF. */
export interface ScanRead {
  /**
   * Counted from 0 over the files of a mixed run. For the pages of a single PDF it is 0
   * throughout.
   */
  readonly fileIndex: number;
  /** Of a file, or the name of a page. */
  readonly chapterTitle: string;
  readonly quality: PageQuality;
}

/**
 * What both routes hand to run, which takes text and chapters out and passes the rest on as
 * options.
 */
type ReadDocument = TranscriptOptions & { readonly text: string; readonly chapters: readonly ParsedChapter[] };

/** Turns documents into text. One instance serves one piece of work, and the signal ends it for good. */
export class DocumentPipeline {
  readonly #config: OcrConfig;
  readonly #createClient: CreateOcrClient;
  /**
   * Its signal is also the one that the class's own cancellation checks look at.
   */
  readonly #session: OcrSession;
  /** Reads the pages of a PDF that are images, whatever engine reads whole scans. */
  readonly #pageSession: OcrSession;

  constructor(config: OcrConfig, signal: AbortSignal, createClient: CreateOcrClient = createOcrClient) {
    this.#config = config;
    this.#createClient = createClient;
    this.#session = new OcrSession(config, signal, createClient);
    // Only the provider is replaced; the other settings are those of the config.
    this.#pageSession = new OcrSession({ ...config, ocrProvider: builtInOcr }, signal, createClient);
  }

  /** Writes the transcript of a document to "transcript.json". Throws only when the output folder cannot be made. */
  async run(
    { outputDir, ...options }: PipelineRunOptions & { readonly outputDir: string },
    onProgress?: (progress: PipelineProgress) => void,
    onEvent?: (event: OcrEvent) => void,
  ): Promise<PipelineResult> {
    const onStage = (stage: PipelineStage, currentStep: number, totalSteps: number) =>
      onProgress?.({ stage, currentStep, totalSteps, percentComplete: percentOf(currentStep, totalSteps) });
    await mkdir(outputDir, { recursive: true });
    // Declared outside the try so that the catch can still return a transcript that was finished
    // before the error.
    let transcript: NarrationTranscript | undefined;
    try {
      const format = await readingFormat(options.inputDir, options.inputFormat);
      const read = needsOCR(format)
        ? await this.#readScans(options, onStage, onEvent)
        : await this.#readText(options, format, (done, total) => onStage('parsing', done, total));
      // A reading may return although the signal was aborted meanwhile; without this check its
      // text would still be written to disk.
      this.#throwIfCancelled();
      onStage('enriching', 0, 1);
      const { text, chapters, ...details } = read;
      transcript = enrichTranscript(text, chapters, {
        ...details,
        ocrProvider: this.#config.ocrProvider ?? builtInOcr,
      });
      await writeFile(join(outputDir, 'transcript.json'), JSON.stringify(transcript, null, 2));
      logEvent('pipeline.transcript.saved');
      onStage('enriching', 1, 1);
      // Cancelling during the write is answered as a cancellation, though the file already exists.
      this.#throwIfCancelled();
      // The run goes no further than the transcript. The catch below takes this error and returns
      // it together with the transcript, so even a complete reading ends with success false.
      throw new Error('TTS audio generation is not available in Quorvan. Use the redaction pipeline instead.');
    } catch (error) {
      // Looks at the signal and not at the error, since an abort can surface as a different error
      // from whatever step was running.
      if (this.#session.signal.aborted) return { success: false, errors: [new Error('Pipeline cancelled')] };
      logEvent('pipeline.failed', {}, error);
      return { success: false, errors: [error], transcript };
    } finally {
      await this.#session.shutdownOCR();
    }
  }

  /**
   * The transcript of a document that holds its own text. The signal ends its enrichment, and so does a model that isn't
   * there; the text is always whole.
   */
  async runTextExtraction(
    options: TextExtractionOptions,
    onProgress?: OnProgress,
  ): Promise<NarrationTranscript & { readonly scanReads: readonly ScanRead[]; readonly notEnriched?: boolean }> {
    const format = await readingFormat(options.inputDir, options.inputFormat);
    if (needsOCR(format)) {
      throw new Error(`Format '${format}' requires OCR, not text extraction. Use runOCROnly() instead.`);
    }
    // Both are needed: a request for enrichment is passed over without an error when the format
    // has no markup to enrich.
    const enriches = options.aiEnriched && supportsMarkupEnrichment(format);
    // Beside the enrichment, the reading takes no time.
    const read = await this.#readText(options, format, enriches ? undefined : onProgress);
    const { text, chapters, scanReads, ...details } = read;
    // Builds the result from either the plain or the enriched text with the same chapters and
    // details. The values in reading are spread last, so they override the model names in details.
    const transcribe = (content: string, model = details.ocrModel) => {
      const reading = { ocrProvider: 'direct-extraction', geminiModel: model, ocrModel: model };
      return { ...enrichTranscript(content, chapters, { ...details, ...reading }), scanReads };
    };
    // Without enrichment the answer has no notEnriched, which tells it apart from an enrichment
    // that failed.
    if (!enriches) return transcribe(text);
    logEvent('pipeline.enrich.analyze', { format });
    const client = await this.#createClient(this.#config);
    try {
      const enriched = await enrichTextWithAI(text, client, this.#session.signal, onProgress);
      const { failedChunks: failed, totalChunks: total } = enriched;
      // Failed chunks are logged but don't discard the result: with 2 of 10 failed, the enriched
      // text is still used.
      if (failed) logEvent('pipeline.enrich.partialFailure', { failed, total });
      // A client without enrichText goes on to the last return, which gives the plain text marked
      // as not enriched.
      if (client.enrichText)
        return transcribe(enriched.text, `${ocrProviderAndModel(this.#config).modelName} (structure)`);
    } catch (error) {
      // Not thrown again, so after a failure or an abort the caller still gets the text as it was
      // read.
      logEvent('pipeline.step.failed', { step: 'enriching' }, error);
    } finally {
      await cleanUp(client.shutdown(), 10_000, 'OCR client shutdown');
    }
    return { ...transcribe(text), notEnriched: true };
  }

  /**
   * The transcript of several files, texts and scans, with one chapter for each. One bad file doesn't keep the others
   * out: it is named. Of several, all may be. Throws when the only file can't be read.
   */
  async runMixed(
    paths: readonly string[],
    { fileTitles, title, author }: MixedDetails,
    onProgress?: (fileIndex: number, fileCount: number, stage: ReadingStage, done?: number, total?: number) => void,
  ): Promise<
    NarrationTranscript & { readonly scanReads: readonly ScanRead[]; readonly unreadFiles: readonly UnreadFile[] }
  > {
    const scanReads: ScanRead[] = [];
    const unreadFiles: UnreadFile[] = [];
    const chapters: { title: string }[] = [];
    const sections: string[] = [];
    let pageCount = 0;
    // Adds a title and its section together, so the two lists keep the same length and order.
    const add = (chapterTitle: string, text: string, pages: number) => {
      chapters.push({ title: chapterTitle });
      // The file's own headings are moved deeper so that they don't stand level with the chapter's
      // title.
      sections.push(`${headingMark}${chapterTitle}\n\n${withDeeperHeadings(text)}`);
      // A file that reports 0 pages counts as one.
      pageCount += Math.max(pages, 1);
    };
    try {
      // Files are read one after another, so the chapters follow the order of the paths.
      for (const [fileIndex, path] of paths.entries()) {
        this.#throwIfCancelled();
        // Numbered by place in the list, unread files included: if the second of three fails,
        // 'Document 1' and 'Document 3' remain.
        const chapterTitle = fileTitles?.[fileIndex] ?? `Document ${fileIndex + 1}`;
        const onStage = (stage: ReadingStage, done?: number, total?: number) =>
          onProgress?.(fileIndex, paths.length, stage, done, total);
        try {
          const format = await readingFormat(path);
          if (needsOCR(format)) {
            const { images, result } = await readScannedDocument(this.#session, path, onStage);
            // Reached only once the reading has succeeded, so a failed file leaves neither a
            // chapter nor a quality.
            add(chapterTitle, result.text, images.length);
            scanReads.push({ fileIndex, chapterTitle, quality: result.quality });
          } else {
            // Reported without numbers, because the parser hasn't given a total yet.
            onStage('parsing');
            const result = await this.#parse(path, format, (done, total) => onStage('parsing', done, total));
            add(chapterTitle, result.text, result.pageCount);
            if (result.scannedPages?.length) {
              // The qualities of all its scanned pages are merged into one entry for the file,
              // whereas #readText lists each page by itself.
              const pages = result.scannedPages.map((page) => ({ ...page, textLength: page.text.length }));
              scanReads.push({ fileIndex, chapterTitle, quality: mergePageQualities(pages) });
            }
          }
        } catch (error) {
          // Comes first, so that a cancellation ends the loop instead of listing the current file,
          // and then the rest, as unread.
          this.#throwIfCancelled();
          const reason = reasonUnread(path, error);
          unreadFiles.push({ path, reason });
          // The original error is kept as the cause. With several files the loop goes on, and if
          // all fail the transcript has no chapters.
          if (paths.length === 1) throw new Error(reason, { cause: error });
        }
      }
    } finally {
      await this.#session.shutdownOCR();
    }
    const transcript = enrichTranscript(sections.join('\n\n'), chapters, {
      title,
      author,
      geminiModel: 'mixed',
      pageCount,
      sourcePath: paths,
      ocrProvider: 'mixed',
      ocrModel: 'mixed',
    });
    return { ...transcript, scanReads, unreadFiles };
  }

  #throwIfCancelled(): void {
    if (this.#session.signal.aborted) throw new Error('Pipeline cancelled');
  }

  /** Reads a document that holds its own text. Where a page of a PDF is an image, the built-in engine reads that. */
  async #parse(path: string, format: string, onProgress?: OnProgress): Promise<ParseResult> {
    // Handed to the parser for pages that are images. The drawn page goes to the engine as base64
    // data, and its number is kept so that the entry can be named, such as 'Page 3'.
    const readScannedPage = async (page: PDFPageProxy): Promise<ScannedPage> => {
      const { pageNumber } = page;
      const base64 = (await drawPdfPage(page)).toString('base64');
      return { pageNumber, ...(await this.#pageSession.ocrPage({ path: '', pageNumber, format: 'jpeg', base64 })) };
    };
    try {
      const result = await createParser(format).parse(path, onProgress, { readScannedPage });
      // Text of nothing but white space counts as none. In a mixed run this error makes the file
      // an unread one.
      if (!result.text.trim())
        throw new Error('No text was found in this document. If you can see some, save it as a PDF and add that.');
      return result;
    } finally {
      // Done after each document, while #session stays open across the files of a mixed run.
      await this.#pageSession.shutdownOCR();
    }
  }

  async #readText(
    options: PipelineRunOptions,
    format: string,
    onProgress?: OnProgress,
  ): Promise<ReadDocument & { readonly scanReads: readonly ScanRead[] }> {
    const { inputDir, title, author } = options;
    logEvent('pipeline.textExtraction.start', { format });
    // These three are taken out so that the spread below doesn't carry them along under the
    // parser's names.
    const {
      metadata,
      detectedLanguage,
      scannedPages = [],
      ...result
    } = await this.#parse(inputDir, format, onProgress);
    logEvent('pipeline.textExtraction.done', { chapters: result.chapters.length, pages: result.pageCount });
    // A title or author given by the caller wins; an empty one falls back to the document's
    // metadata.
    return {
      ...result,
      title: title || metadata?.title,
      author: author || metadata?.author,
      sourceLanguage: detectedLanguage,
      sourcePath: [inputDir],
      geminiModel: 'direct-extraction',
      ocrModel: 'direct-extraction',
      keepLeadingText: true,
      scanReads: scannedPages.map(({ pageNumber, quality }) => ({
        fileIndex: 0,
        chapterTitle: `Page ${pageNumber}`,
        quality,
      })),
    };
  }

  async #readScans(
    { inputDir, title, author }: PipelineRunOptions,
    onStage: OnStage,
    onEvent?: (event: OcrEvent) => void,
  ): Promise<ReadDocument> {
    const { images, result } = await readScannedDocument(this.#session, inputDir, onStage, onEvent);
    const { modelName } = ocrProviderAndModel(this.#config);
    // Each image counts as one page and is listed as a source, so a folder of 5 images gives 5
    // pages and 5 paths.
    return {
      ...result,
      title,
      author,
      sourceLanguage: result.detectedLanguage,
      pageCount: images.length,
      sourcePath: images.map(({ path }) => path),
      geminiModel: modelName,
      ocrModel: modelName,
      keepLeadingText: true,
    };
  }
}
