import type { PiiLabel, RedactionMode } from '../../../shared/pii';

/** One row of the recogniser table. */
export interface Rule {
  readonly id: string;
  readonly label: PiiLabel;
  /** What the value looks like. It never begins or ends inside a word or number. */
  readonly pattern: RegExp;
  readonly confidence: number;
  /** Drops what only looks like such a value. */
  readonly validate?: (value: string) => boolean;
  /** One of these words must stand shortly before the value. */
  readonly near?: RegExp;
  readonly languages?: readonly string[];
  readonly modes?: readonly RedactionMode[];
}
