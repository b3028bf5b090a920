import type { PageQuality } from './page-quality';

export type ProjectStatus =
  | 'created'
  | 'ocr_pending'
  | 'preprocessing'
  | 'parsing'
  | 'ocr_in_progress'
  | 'ocr_complete'
  | 'editing'
  | 'tts_ready';

export interface Project {
  readonly id: string;
  readonly title: string;
  readonly author?: string;
  /** ISO 8601, or "YYYY-MM-DD HH:MM:SS" in UTC once the database has written it. */
  readonly createdAt: string;
  readonly updatedAt: string;
  readonly coverPageNum?: number;
  /** Bare Base64, without a data-URL header. Lists of projects leave it out. */
  readonly coverThumbnailBase64?: string;
  readonly sourcePath: string;
  readonly status: ProjectStatus;
  readonly language?: string;
  readonly pageCount: number;
  readonly chapterCount: number;
  readonly versionCount: number;
}

export interface ProjectChanges {
  readonly title?: string;
  readonly author?: string;
  readonly coverPageNum?: number;
  readonly status?: ProjectStatus;
  readonly language?: string;
}

export type PageStatus = 'pending' | 'processing' | 'complete' | 'error';

/** A warning about how a page was read. */
export interface PageFlag {
  readonly type: string;
  readonly message: string;
  readonly dismissed?: boolean;
}

export interface PageRecord {
  readonly id: number;
  readonly projectId: string;
  readonly pageNumber: number;
  readonly sourcePath: string;
  /** A data URL. */
  readonly thumbnailBase64?: string;
  readonly isTitlePage: boolean;
  readonly ocrText?: string;
  readonly ocrStatus: PageStatus;
  readonly ocrProvider?: string;
  readonly ocrModel?: string;
  readonly detectedLanguage?: string;
  readonly ocrError?: string;
  readonly ocrFlags?: readonly PageFlag[];
  readonly ocrQuality?: PageQuality;
  readonly qualityConfirmed: boolean;
}

export interface ChapterInput {
  readonly chapterIndex: number;
  readonly title: string;
  readonly text: string;
  readonly wordCount: number;
  /** Seconds. */
  readonly estimatedDuration?: number;
  readonly pageStart?: number;
  readonly pageEnd?: number;
  readonly viewed?: boolean;
  /** The file that it was read from, where a project was made of several. */
  readonly sourceDocument?: string;
}

export interface ProjectChapter extends ChapterInput {
  readonly id: number;
  readonly projectId: string;
  readonly viewed: boolean;
}

export interface ChapterEdit {
  readonly chapterIndex: number;
  readonly title: string;
  readonly text: string;
  readonly viewed?: boolean;
}

export interface PageContentVersion {
  readonly id: number;
  readonly projectId: string;
  readonly pageNumber: number;
  readonly languageCode: string;
  readonly extractionType: ExtractionType;
  readonly content: string;
  readonly sourceProvider?: string;
  readonly sourceModel?: string;
  readonly createdAt: string;
}

export interface ChapterContentVersion {
  readonly id: number;
  readonly projectId: string;
  readonly chapterIndex: number;
  readonly languageCode: string;
  readonly title: string;
  readonly content: string;
  readonly wordCount: number;
  readonly estimatedDuration: number;
  readonly createdAt: string;
}

export type ExtractionType = 'ocr' | 'translation';
export type ExtractionJobStatus = 'pending' | 'processing' | 'complete' | 'error' | 'cancelled' | 'interrupted';

/** The work on one further language of a document. */
export interface ExtractionJob {
  readonly id: string;
  readonly projectId: string;
  readonly languageCode: string;
  readonly extractionType: ExtractionType;
  readonly sourceLanguageCode?: string;
  readonly status: ExtractionJobStatus;
  readonly progressPages: number;
  readonly totalPages: number;
  readonly error?: string;
  readonly createdAt: string;
  readonly completedAt?: string;
}

/** An audio version made by an earlier release. */
export interface ProjectVersion {
  readonly id: string;
  readonly projectId: string;
  readonly versionName?: string;
  readonly ttsProvider?: string;
  readonly voiceId?: string;
  readonly voiceName?: string;
  readonly outputLanguage?: string;
  readonly outputDir?: string;
  readonly elevenLabsModel?: string;
  readonly status: string;
  readonly createdAt: string;
  readonly completedAt?: string;
  readonly totalDuration?: number;
  readonly error?: string;
  readonly chapters: readonly VersionChapter[];
}

export interface VersionChapter {
  readonly id: number;
  readonly versionId: string;
  readonly chapterIndex: number;
  readonly audioPath?: string;
  readonly durationSeconds?: number;
  readonly status: string;
}

export interface ProjectDetails {
  readonly project: Project;
  readonly pages: readonly PageRecord[];
  readonly chapters: readonly ProjectChapter[];
  readonly versions: readonly ProjectVersion[];
  /** Pages are on their way: they are stored together, when the last one is prepared. */
  readonly isPreparing?: boolean;
}

export interface ProjectSearchFilters {
  readonly search?: string;
  readonly status?: readonly string[];
  readonly languages?: readonly string[];
  readonly tags?: readonly string[];
  readonly voices?: readonly string[];
  readonly authors?: readonly string[];
  readonly dateFrom?: string;
  readonly dateTo?: string;
  readonly limit?: number;
  readonly offset?: number;
}

export interface AggregateMetrics {
  readonly totalProjects: number;
  readonly processedPages: number;
  readonly audioMinutes: number;
  /** Spans that are not kept in clear, over all projects. */
  readonly redactedSpans: number;
}

/** One file found below the paths that a user dropped. */
export interface ExpandedFile {
  readonly path: string;
  readonly name: string;
  readonly size: number;
  /** Milliseconds since the epoch. */
  readonly mtime: number;
  readonly supported: boolean;
}
