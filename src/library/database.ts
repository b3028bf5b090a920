import Driver from 'better-sqlite3-multiple-ciphers';
import { foldText } from '../shared/fold-text';

type Statement<Row = Record<string, unknown>> = Pick<Driver.Statement<unknown[], Row>, 'run' | 'get' | 'all'>;

/** One connection to an SQLite file. Every call has finished when it returns. */
export class Database {
  readonly path: string;
  readonly #connection: Driver.Database;

  /** Creates a missing file, unless it is opened for reading only. */
  constructor(path: string, { readonly = false } = {}) {
    this.path = path;
    this.#connection = new Driver(path, { readonly, fileMustExist: readonly });
    this.#connection.function('fold', { deterministic: true }, fold);
  }

  prepare<Row = Record<string, unknown>>(sql: string): Statement<Row> {
    return this.#connection.prepare<unknown[], Row>(sql);
  }

  /** Runs a script of several statements. */
  exec(script: string): void {
    this.#connection.exec(script);
  }

  pragma<Row = Record<string, unknown>>(text: string): Row[] {
    return this.#connection.pragma(text) as Row[];
  }

  /**
   * Keeps all that `work` changes, or nothing when it throws. Inside another transaction it is a part of that one. When
   * another program has locked the file, it waits a while: SQLite does so only for one that begins with its own lock.
   */
  transaction<T>(work: () => T): T {
    return this.#connection.transaction(work).immediate() as T;
  }

  close(): void {
    this.#connection.close();
  }
}

export const isInMemory = (db: Database): boolean => db.path.includes(':memory:');

/** `foldText` for SQL: `fold(column)`. */
export const fold = (text: unknown): string | null => (typeof text === 'string' ? foldText(text) : null);

/**
 * Opens an encrypted file. A wrong key shows only when the file is first read.
 * Only a database in memory can do without a key.
 */
export function openEncrypted(path: string, key?: string, options?: { readonly?: boolean }): Database {
  const db = new Database(path, options);
  try {
    if (!isInMemory(db)) applyKey(db, key);
    // Sorting and temporary tables would leave document text on the disk in the clear.
    db.pragma('temp_store = MEMORY');
    return db;
  } catch (error) {
    db.close();
    throw error;
  }
}

function applyKey(db: Database, key?: string): void {
  // An empty key would turn the encryption off.
  if (!key) throw new Error('The library has no key');
  // All parameters are named, so that other defaults in a later driver can't lock users out of their files.
  for (const [name, value] of Object.entries({ cipher: "'chacha20'", legacy: 0, kdf_iter: 64007 })) {
    // SQLite ignores pragmas that it doesn't know: a driver without a cipher would write everything in the clear.
    if (db.pragma(`${name} = ${value}`).length === 0)
      throw new Error('This build of SQLite cannot encrypt the library: install Quorvan anew');
  }
  db.pragma(`key = '${key.replaceAll("'", "''")}'`);
}
