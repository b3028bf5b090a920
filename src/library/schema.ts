/**
 * Holds the layout of the library database as data: SQL text that creates tables and indexes, and
 * a list of columns to add to older tables. `CREATE TABLE IF NOT EXISTS` leaves an existing table
 * as it is, even when it lacks a column, so a new column of an existing table belongs both in
 * `schema` and in `addedColumns`, with the same definition. SQLite adds a `NOT NULL` column only
 * with a default that isn't null, as `review_revision` has. Rows that belong to a project go with
 * it through `ON DELETE CASCADE`, which SQLite obeys only on connections where foreign keys are
 * switched on.
 */
export const CURRENT_SCHEMA_VERSION = 18;

/**
 * Kept apart from `schema` so that it can also be run alone, and inserted there so that the table
 * has one definition. It must be declared above `schema`, whose template reads it as soon as the
 * module loads. Running it twice does no harm, as each statement skips what exists. The index on
 * `project_id` also serves the cascade: without it, deleting a project would make SQLite search
 * the whole table for its samples. `created_at` is UTC text such as `2024-01-31 09:30:00`, which
 * sorts in order of time.
 */
export const voiceSamples = `
CREATE TABLE IF NOT EXISTS voice_samples (
  id TEXT PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  voice_id TEXT NOT NULL,
  voice_name TEXT NOT NULL,
  provider TEXT NOT NULL,
  audio_data BLOB NOT NULL,
  duration REAL NOT NULL DEFAULT 0,
  text_preview TEXT NOT NULL,
  created_at TEXT NOT NULL DEFAULT (datetime('now'))
);
CREATE INDEX IF NOT EXISTS idx_samples_project ON voice_samples(project_id);
CREATE INDEX IF NOT EXISTS idx_samples_provider ON voice_samples(provider);
`;

/**
 * Every table of the current version. It runs at each opening and creates what is missing.
 * Long texts and images stand last in their tables: SQLite then reads the short columns without them.
 */
export const schema = `
CREATE TABLE IF NOT EXISTS projects (
  id TEXT PRIMARY KEY,
  title TEXT NOT NULL,
  author TEXT,
  source_path TEXT NOT NULL DEFAULT '',
  status TEXT NOT NULL DEFAULT 'created',
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  cover_page_num INTEGER,
  language TEXT,
  redaction_mode TEXT,
  review_revision INTEGER NOT NULL DEFAULT 0,
  detection_degraded TEXT,
  spans_outdated TEXT,
  scan_reads_confirmed_version TEXT,
  scan_reads TEXT,
  cover_thumbnail BLOB
);

CREATE TABLE IF NOT EXISTS project_pages (
  id INTEGER PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  page_number INTEGER NOT NULL,
  is_title_page INTEGER NOT NULL DEFAULT 0,
  ocr_status TEXT NOT NULL DEFAULT 'pending',
  detected_lang TEXT,
  source_path TEXT NOT NULL,
  source_document TEXT,
  ocr_provider TEXT,
  ocr_model TEXT,
  ocr_error TEXT,
  quality_confirmed_at TEXT,
  zero_span_confirmed_version TEXT,
  ocr_flags TEXT,
  ocr_quality TEXT,
  ocr_text TEXT,
  thumbnail BLOB
);
CREATE UNIQUE INDEX IF NOT EXISTS idx_pages_number ON project_pages(project_id, page_number);
CREATE INDEX IF NOT EXISTS idx_pages_language ON project_pages(ocr_status, detected_lang, project_id);

CREATE TABLE IF NOT EXISTS project_chapters (
  id INTEGER PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  chapter_index INTEGER NOT NULL,
  title TEXT,
  word_count INTEGER,
  est_duration INTEGER,
  page_start INTEGER,
  page_end INTEGER,
  viewed INTEGER NOT NULL DEFAULT 0,
  source_document TEXT,
  text TEXT
);
CREATE INDEX IF NOT EXISTS idx_chapters_project ON project_chapters(project_id, chapter_index);

CREATE TABLE IF NOT EXISTS project_tags (
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  tag TEXT NOT NULL,
  PRIMARY KEY (project_id, tag)
);

CREATE TABLE IF NOT EXISTS processing_metrics (
  id INTEGER PRIMARY KEY,
  metric_type TEXT NOT NULL,
  provider TEXT NOT NULL,
  model TEXT,
  throughput REAL NOT NULL,
  sample_size INTEGER NOT NULL,
  created_at TEXT NOT NULL DEFAULT (datetime('now'))
);
CREATE INDEX IF NOT EXISTS idx_metrics_key ON processing_metrics(metric_type, provider);

CREATE TABLE IF NOT EXISTS page_content_versions (
  id INTEGER PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  page_number INTEGER NOT NULL,
  language_code TEXT NOT NULL,
  extraction_type TEXT NOT NULL,
  content TEXT NOT NULL,
  source_provider TEXT,
  source_model TEXT,
  created_at TEXT NOT NULL DEFAULT (datetime('now'))
);
CREATE UNIQUE INDEX IF NOT EXISTS idx_page_versions
  ON page_content_versions(project_id, page_number, language_code);

-- A language code here may also name a backup of the user's chapters.
CREATE TABLE IF NOT EXISTS chapter_content_versions (
  id INTEGER PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  chapter_index INTEGER NOT NULL,
  language_code TEXT NOT NULL,
  title TEXT,
  content TEXT,
  word_count INTEGER,
  est_duration INTEGER,
  created_at TEXT NOT NULL DEFAULT (datetime('now'))
);
CREATE INDEX IF NOT EXISTS idx_chapter_versions
  ON chapter_content_versions(project_id, language_code, chapter_index);

CREATE TABLE IF NOT EXISTS extraction_jobs (
  id TEXT PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  language_code TEXT NOT NULL,
  extraction_type TEXT NOT NULL,
  source_language_code TEXT,
  status TEXT NOT NULL DEFAULT 'pending',
  progress_pages INTEGER NOT NULL DEFAULT 0,
  total_pages INTEGER NOT NULL DEFAULT 0,
  error TEXT,
  created_at TEXT NOT NULL DEFAULT (datetime('now')),
  completed_at TEXT
);
CREATE INDEX IF NOT EXISTS idx_jobs_project ON extraction_jobs(project_id);

-- Audio made by earlier releases.
CREATE TABLE IF NOT EXISTS project_versions (
  id TEXT PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  version_name TEXT,
  tts_provider TEXT,
  voice_id TEXT,
  voice_name TEXT,
  output_language TEXT,
  output_dir TEXT,
  elevenlabs_model TEXT,
  status TEXT NOT NULL DEFAULT 'pending',
  error TEXT,
  created_at TEXT NOT NULL,
  completed_at TEXT,
  total_duration REAL
);
CREATE INDEX IF NOT EXISTS idx_versions_project ON project_versions(project_id);

CREATE TABLE IF NOT EXISTS version_chapters (
  id INTEGER PRIMARY KEY,
  version_id TEXT NOT NULL REFERENCES project_versions(id) ON DELETE CASCADE,
  chapter_index INTEGER NOT NULL,
  audio_path TEXT,
  duration_secs REAL,
  status TEXT NOT NULL DEFAULT 'pending'
);
CREATE INDEX IF NOT EXISTS idx_version_chapters ON version_chapters(version_id, chapter_index);

${voiceSamples}
-- One row of each type for a project; 'redacted_text' is the text as last redacted,
-- 'import_set' marks an import of several files that has not ended.
CREATE TABLE IF NOT EXISTS project_outputs (
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  output_type TEXT NOT NULL,
  content TEXT NOT NULL,
  created_at TEXT NOT NULL DEFAULT (datetime('now')),
  PRIMARY KEY (project_id, output_type)
);

CREATE TABLE IF NOT EXISTS review_spans (
  id INTEGER PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  label TEXT NOT NULL,
  start_offset INTEGER NOT NULL,
  end_offset INTEGER NOT NULL,
  original_text TEXT NOT NULL,
  placeholder TEXT NOT NULL,
  confidence REAL NOT NULL,
  detected_by TEXT NOT NULL,
  decision TEXT NOT NULL DEFAULT 'pending',
  origin TEXT,
  propagated_from TEXT,
  merge_tail INTEGER NOT NULL DEFAULT 0
);
CREATE INDEX IF NOT EXISTS idx_spans_project ON review_spans(project_id, start_offset);

-- Not WITHOUT ROWID: snapshots are also listed in the order in which they were made.
CREATE TABLE IF NOT EXISTS restore_snapshots (
  id TEXT PRIMARY KEY,
  project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  namespace TEXT NOT NULL UNIQUE,
  format_version INTEGER NOT NULL DEFAULT 1,
  content_key TEXT NOT NULL,
  review_revision INTEGER NOT NULL,
  source_hash TEXT NOT NULL,
  source_length INTEGER NOT NULL,
  mask_hash TEXT NOT NULL,
  output_hash TEXT NOT NULL,
  output_length INTEGER NOT NULL,
  token_count INTEGER NOT NULL,
  occurrence_count INTEGER NOT NULL,
  legacy_grouping INTEGER NOT NULL DEFAULT 0,
  redaction_mode TEXT,
  language TEXT,
  source_literals TEXT,
  created_at TEXT NOT NULL DEFAULT (datetime('now')),
  last_used_at TEXT
);
CREATE INDEX IF NOT EXISTS idx_snapshots_key ON restore_snapshots(project_id, content_key);

CREATE TABLE IF NOT EXISTS restore_tokens (
  snapshot_id TEXT NOT NULL REFERENCES restore_snapshots(id) ON DELETE CASCADE,
  body TEXT NOT NULL,
  label TEXT NOT NULL,
  number INTEGER NOT NULL,
  representative TEXT NOT NULL,
  representative_kind TEXT NOT NULL,
  occurrence_count INTEGER NOT NULL,
  has_echo INTEGER NOT NULL DEFAULT 0,
  PRIMARY KEY (snapshot_id, body)
);

-- output_start is -1 for what lies outside the exported window.
CREATE TABLE IF NOT EXISTS restore_occurrences (
  snapshot_id TEXT NOT NULL REFERENCES restore_snapshots(id) ON DELETE CASCADE,
  ordinal INTEGER NOT NULL,
  body TEXT NOT NULL,
  source_start INTEGER NOT NULL,
  source_end INTEGER NOT NULL,
  output_start INTEGER NOT NULL,
  original_text TEXT NOT NULL,
  provenance TEXT NOT NULL,
  absorbed_spans INTEGER NOT NULL DEFAULT 0,
  PRIMARY KEY (snapshot_id, ordinal)
);
CREATE INDEX IF NOT EXISTS idx_occurrences_body ON restore_occurrences(snapshot_id, body);

CREATE TABLE IF NOT EXISTS restore_snapshot_uses (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  snapshot_id TEXT NOT NULL REFERENCES restore_snapshots(id) ON DELETE CASCADE,
  purpose TEXT NOT NULL,
  target TEXT,
  model TEXT,
  prompt_ref TEXT,
  prompt_version TEXT,
  created_at TEXT NOT NULL DEFAULT (datetime('now'))
);
CREATE INDEX IF NOT EXISTS idx_uses_snapshot ON restore_snapshot_uses(snapshot_id);

-- Names no project, so it outlives them. created_at is in milliseconds.
CREATE TABLE IF NOT EXISTS redaction_feedback (
  id TEXT PRIMARY KEY,
  created_at INTEGER NOT NULL,
  mode TEXT NOT NULL,
  engines TEXT NOT NULL,
  app_version TEXT NOT NULL,
  language TEXT NOT NULL,
  span_count INTEGER NOT NULL,
  by_label TEXT NOT NULL,
  outcome TEXT NOT NULL,
  rating INTEGER,
  issue_reason TEXT,
  note TEXT
);
`;

/** Columns that later versions added to tables of earlier ones. */
export const addedColumns: readonly (readonly [table: string, column: string, definition: string])[] = [
  ['projects', 'language', 'TEXT'],
  ['projects', 'redaction_mode', 'TEXT'],
  ['projects', 'detection_degraded', 'TEXT'],
  ['projects', 'spans_outdated', 'TEXT'],
  ['projects', 'scan_reads', 'TEXT'],
  ['projects', 'scan_reads_confirmed_version', 'TEXT'],
  ['projects', 'review_revision', 'INTEGER NOT NULL DEFAULT 0'],
  ['project_pages', 'source_document', 'TEXT'],
  ['project_pages', 'ocr_error', 'TEXT'],
  ['project_pages', 'ocr_flags', 'TEXT'],
  ['project_pages', 'ocr_quality', 'TEXT'],
  ['project_pages', 'quality_confirmed_at', 'TEXT'],
  ['project_pages', 'zero_span_confirmed_version', 'TEXT'],
  ['project_chapters', 'viewed', 'INTEGER NOT NULL DEFAULT 0'],
  ['project_chapters', 'source_document', 'TEXT'],
  ['project_versions', 'elevenlabs_model', 'TEXT'],
  ['review_spans', 'origin', 'TEXT'],
  ['review_spans', 'propagated_from', 'TEXT'],
  ['review_spans', 'merge_tail', 'INTEGER NOT NULL DEFAULT 0'],
];
