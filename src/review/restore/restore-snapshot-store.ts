/*
 * Stores snapshots, their tokens, the places where these occur and the uses of each snapshot, and
 * reads them back for restoring. Headers are read through one private select, which turns database
 * rows into typed headers. The rows of tokens, occurrences and uses know their snapshot but not
 * their project, so methods that take a snapshot id check the project on the header row before
 * they touch the others. Writes that span several tables run in a transaction. Names are put on
 * one line when they are read, while the stored values keep the form of the document.
 */
import type { Database } from '../../library/database';
import { parseJson, textsIn } from '../../shared/is-record';
import { joinBrokenWords } from '../../shared/join-broken-words';
import { joinMarkedLines } from '../../shared/line-marks';
import { logEvent } from '../../shared/logging/log-event';
import type { PiiLabel } from '../../shared/pii';
import type { SnapshotPurpose, SnapshotSummary, SnapshotUse } from '../../shared/restore';
import type { FormatVersion } from '../../shared/snapshot-tokens';
import type { NewSnapshot, SnapshotHeader } from './create-snapshot';

/** What restoring an answer needs of a snapshot. */
export interface RestoreView {
  /**
   * Passed on unchanged into the result of restoreAnswerText.
   */
  readonly formatVersion: FormatVersion;
  readonly namespace: string;
  /**
   * Keyed by the body alone, such as PERSON_1. The namespace is added when an answer is searched,
   * which gives <PV_7QK2MX_PERSON_1> for the namespace 7QK2MX.
   */
  readonly tokens: ReadonlyMap<string, { readonly label: PiiLabel; readonly representative: string }>;
  /**
   * Whole token-like texts with their brackets, such as <EMAIL_7>, that were in the document
   * before anything was masked.
   */
  readonly sourceLiterals: ReadonlySet<string>;
}

/**
 * Only the purpose is required, since a copy may have no target and not every use has a model or a
 * prompt.
 */
type NewSnapshotUse = { readonly purpose: SnapshotPurpose } & Partial<
  Pick<SnapshotUse, 'target' | 'model' | 'promptRef' | 'promptVersion'>
>;

/**
 * The aliases must match the fields of HeaderRow. The row type is merely asserted, so a column
 * forgotten here shows up as undefined at run time and not as a type error.
 */
const headerColumns = `id, project_id AS projectId, namespace, format_version AS formatVersion, content_key AS contentKey,
  review_revision AS reviewRevision, source_hash AS sourceHash, source_length AS sourceLength, mask_hash AS maskHash,
  output_hash AS outputHash, output_length AS outputLength, token_count AS tokenCount,
  occurrence_count AS occurrenceCount, legacy_grouping AS legacyGrouping, redaction_mode AS redactionMode, language,
  source_literals AS sourceLiterals, created_at AS createdAt, last_used_at AS lastUsedAt`;

/**
 * The row as SQLite returns it: the flag is a number and the list is JSON text. toHeader converts
 * these fields, and insertSnapshot writes them in the same form.
 */
type HeaderRow = Omit<SnapshotHeader, 'formatVersion' | 'legacyGrouping' | 'sourceLiterals'> & {
  readonly formatVersion: number;
  readonly legacyGrouping: number;
  readonly sourceLiterals: string | null;
};

/**
 * Any stored version other than 2 is read as 1.
 */
const toHeader = (row: HeaderRow): SnapshotHeader => ({
  ...row,
  formatVersion: row.formatVersion === 2 ? 2 : 1,
  legacyGrouping: row.legacyGrouping === 1,
  sourceLiterals: textsIn(parseJson(row.sourceLiterals)),
});

/** A name that the document breaks over two lines is the same name, and goes into a sentence. */
const onOneLine = (label: PiiLabel, value: string): string =>
  label === 'private_person' ? joinBrokenWords(joinMarkedLines(value)).replace(/\s+/g, ' ') : value;

/**
 * The restore snapshots in the project database: what every token that left Quorvan stands for, and where it went.
 * A snapshot is written once; only its uses grow.
 */
export class RestoreSnapshotStore {
  readonly #db: Database;

  constructor(db: Database) {
    this.#db = db;
  }

  /**
   * Finds a snapshot with the same content in this project only; the same key in another project
   * does not count.
   */
  findByContentKey(projectId: string, contentKey: string): SnapshotHeader | null {
    return this.#select('project_id = ? AND content_key = ?', projectId, contentKey)[0] ?? null;
  }

  /** Null for a snapshot of another project. */
  findById(projectId: string, snapshotId: string): SnapshotHeader | null {
    return this.#select('project_id = ? AND id = ?', projectId, snapshotId)[0] ?? null;
  }

  /** Whether a snapshot of any project has this code. */
  isNamespaceTaken(code: string): boolean {
    // get answers undefined when there is no row, so the selected 1 just stands for a hit.
    return this.#db.prepare('SELECT 1 FROM restore_snapshots WHERE namespace = ?').get(code) !== undefined;
  }

  /**
   * Header, tokens and runs are stored together or not at all: a snapshot that lacked some tokens
   * could not restore its own text. The header goes first because the other rows refer to its id.
   */
  insertSnapshot({ header, tokens, runs }: NewSnapshot): void {
    this.#db.transaction(() => {
      this.#db
        .prepare(
          `INSERT INTO restore_snapshots (id, project_id, namespace, format_version, content_key, review_revision,
             source_hash, source_length, mask_hash, output_hash, output_length, token_count, occurrence_count,
             legacy_grouping, redaction_mode, language, source_literals)
           VALUES (@id, @projectId, @namespace, @formatVersion, @contentKey, @reviewRevision, @sourceHash, @sourceLength,
             @maskHash, @outputHash, @outputLength, @tokenCount, @occurrenceCount, @legacyGrouping, @redactionMode,
             @language, @sourceLiterals)`,
        )
        .run({
          ...header,
          legacyGrouping: header.legacyGrouping ? 1 : 0,
          sourceLiterals: JSON.stringify(header.sourceLiterals),
        });
      // Prepared once and run for each token. The values go in by position, so their order must
      // follow the column list.
      const insertToken = this.#db.prepare(
        `INSERT INTO restore_tokens (snapshot_id, body, label, number, representative, representative_kind,
           occurrence_count, has_echo) VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
      );
      for (const token of tokens)
        insertToken.run(
          header.id,
          token.body,
          token.label,
          token.number,
          token.representative,
          token.representativeKind,
          token.occurrenceCount,
          token.hasEcho ? 1 : 0,
        );
      // One row for each masked place in the document, with the original text as written there.
      // originalFormsByBody and maskedValues read it back.
      const insertRun = this.#db.prepare(
        `INSERT INTO restore_occurrences (snapshot_id, ordinal, body, source_start, source_end, output_start,
           original_text, provenance, absorbed_spans) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      );
      for (const run of runs)
        insertRun.run(
          header.id,
          run.ordinal,
          run.body,
          run.sourceStart,
          run.sourceEnd,
          run.outputStart,
          run.originalText,
          run.provenance,
          run.absorbedSpans,
        );
    });
  }

  /** Notes that text of a snapshot left Quorvan. Throws when the project has no such snapshot. */
  recordUse(projectId: string, snapshotId: string, use: NewSnapshotUse): void {
    this.#db.transaction(() => {
      // The update is also the check of ownership: it matches only when both project and snapshot
      // fit. It has to come before the insert, which knows the snapshot id alone.
      const found = this.#db
        .prepare("UPDATE restore_snapshots SET last_used_at = datetime('now') WHERE project_id = ? AND id = ?")
        .run(projectId, snapshotId);
      // Throwing inside the transaction rolls it back, so no use is noted for a snapshot of
      // another project.
      if (found.changes === 0) throw new Error('snapshot not found');
      this.#db
        .prepare(
          `INSERT INTO restore_snapshot_uses (snapshot_id, purpose, target, model, prompt_ref, prompt_version)
           VALUES (?, ?, ?, ?, ?, ?)`,
        )
        .run(snapshotId, use.purpose, use.target, use.model, use.promptRef, use.promptVersion);
    });
  }

  /** The last used first, then those never used, each with its uses from the newest on. */
  listForProject(projectId: string): SnapshotSummary[] {
    // Prepared once, then run for each header in the list below.
    const selectUses = this.#db.prepare<SnapshotUse>(
      `SELECT purpose, target, model, prompt_ref AS promptRef, prompt_version AS promptVersion, created_at AS createdAt
       FROM restore_snapshot_uses WHERE snapshot_id = ? ORDER BY id DESC`,
    );
    // SQLite sorts NULL below every value, so descending order puts snapshots that were never used
    // last. datetime('now') counts whole seconds, so ties do occur; creation time and then rowid
    // settle them.
    return this.#select('project_id = ? ORDER BY last_used_at DESC, created_at DESC, rowid DESC', projectId).map(
      (header) => ({
        id: header.id,
        namespace: header.namespace,
        formatVersion: header.formatVersion,
        contentKey: header.contentKey,
        sourceHash: header.sourceHash,
        reviewRevision: header.reviewRevision,
        tokenCount: header.tokenCount,
        occurrenceCount: header.occurrenceCount,
        legacyGrouping: header.legacyGrouping,
        createdAt: header.createdAt,
        lastUsedAt: header.lastUsedAt ?? '',
        uses: selectUses.all(header.id),
      }),
    );
  }

  loadRestoreView(projectId: string, snapshotId: string): { header: SnapshotHeader; view: RestoreView } | null {
    // The token query below filters by snapshot id alone, so this lookup is what keeps other
    // projects out.
    const header = this.findById(projectId, snapshotId);
    if (!header) return null;
    // Names are put on one line here, so a restored sentence gets no line break from the document.
    // Values with other labels stay exactly as stored.
    const tokens = this.#db
      .prepare<{ body: string; label: PiiLabel; representative: string }>(
        'SELECT body, label, representative FROM restore_tokens WHERE snapshot_id = ?',
      )
      .all(snapshotId)
      .map(({ body, label, representative }) => {
        return [body, { label, representative: onOneLine(label, representative) }] as const;
      });
    const view = {
      formatVersion: header.formatVersion,
      namespace: header.namespace,
      tokens: new Map(tokens),
      sourceLiterals: new Set(header.sourceLiterals),
    };
    return { header, view };
  }

  /** The different ways in which the document writes the values of these tokens, in text order. */
  originalFormsByBody(
    projectId: string,
    snapshotId: string,
    bodies: readonly string[],
    limit = 10,
  ): Map<string, string[]> {
    // Without bodies, or for a snapshot of another project, the map is empty. Otherwise each body
    // asked for gets an entry, with an empty list if the snapshot has no such token.
    if (bodies.length === 0 || !this.findById(projectId, snapshotId)) return new Map();
    // Grouping leaves one row for each spelling, and the smallest ordinal puts the spellings in
    // the order of their first appearance.
    const select = this.#db.prepare<{ label: PiiLabel; form: string }>(
      `SELECT label, original_text AS form FROM restore_occurrences JOIN restore_tokens USING (snapshot_id, body)
       WHERE snapshot_id = ? AND body = ? GROUP BY original_text ORDER BY MIN(ordinal)`,
    );
    const forms = (body: string) => {
      // Spellings that differ in the database can become equal on one line, such as a name with a
      // line break and the same name with a blank. So duplicates are removed again, and the limit
      // is applied afterwards, so that they use up none of its places.
      const written = select.all(snapshotId, body).map(({ label, form }) => onOneLine(label, form));
      return [...new Set(written)].slice(0, limit);
    };
    return new Map([...new Set(bodies)].map((body) => [body, forms(body)]));
  }

  /** Every value that the snapshot hides, in each of its forms. */
  maskedValues(projectId: string, snapshotId: string): { body: string; value: string }[] {
    if (!this.findById(projectId, snapshotId)) return [];
    // UNION ALL keeps repeats, so a value that occurs three times comes at least three times. The
    // values are raw, with the line breaks of the document, and whoever compares them with an
    // answer has to allow for both.
    return this.#db
      .prepare<{ body: string; value: string }>(
        `SELECT body, representative AS value FROM restore_tokens WHERE snapshot_id = @id
         UNION ALL SELECT body, original_text FROM restore_occurrences WHERE snapshot_id = @id`,
      )
      .all({ id: snapshotId });
  }

  /** False when the project has no such snapshot. */
  deleteSnapshot(projectId: string, snapshotId: string): boolean {
    return (
      this.#db.prepare('DELETE FROM restore_snapshots WHERE project_id = ? AND id = ?').run(projectId, snapshotId)
        .changes > 0
    );
  }

  /** Answers how many there were. */
  deleteAllForProject(projectId: string): number {
    return this.#db.prepare('DELETE FROM restore_snapshots WHERE project_id = ?').run(projectId).changes;
  }

  /**
   * The condition becomes part of the SQL and may also carry an ORDER BY, so callers pass fixed
   * text there and hand over data through the placeholders, in the same order.
   */
  #select(condition: string, ...values: unknown[]): SnapshotHeader[] {
    return this.#db
      .prepare<HeaderRow>(`SELECT ${headerColumns} FROM restore_snapshots WHERE ${condition}`)
      .all(...values)
      .map(toHeader);
  }
}

/** Notes a use of text that has left already: whatever goes wrong here is no failure of that. */
export function noteUse(db: Database, projectId: string, snapshotId: string, use: NewSnapshotUse): void {
  // recordUse throws when the snapshot was deleted in the meantime, for example. The caller learns
  // nothing of it; the log entry is the only trace.
  try {
    new RestoreSnapshotStore(db).recordUse(projectId, snapshotId, use);
  } catch (error) {
    logEvent('restore.use.failed', {}, error);
  }
}
