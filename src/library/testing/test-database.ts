import type { Database } from '../database';
import { openDatabase } from '../open-database';

/** An empty project database in memory, with all its tables, for tests of any room. */
export const openTestDatabase = (): Database => openDatabase(':memory:').db;
