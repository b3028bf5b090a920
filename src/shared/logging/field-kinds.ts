import { createHash } from 'node:crypto';
import { requests } from '../channels';
import { fileNameOf } from '../file-name';
import { piiLabels } from '../pii';
import { sanitizeLogTextStrict } from './sanitize';

const integer = (value: unknown, least = 0) =>
  Number.isSafeInteger(value) && (value as number) >= least ? String(value) : undefined;

const matching = (value: unknown, pattern: RegExp) =>
  typeof value === 'string' && pattern.test(value) ? value : undefined;

/** Eight digits that tell two things apart and say nothing about either. */
const shortHash = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 8);

/** The only form in which the log names a file. */
export const fileRef = (path: string): string => `file#${shortHash(fileNameOf(path))}`;

function reference(value: unknown) {
  if (typeof value !== 'string' || value === '') return undefined;
  return /^(?:file)?#[0-9a-f]{8}$/.test(value) ? value : `#${shortHash(value)}`;
}

function languages(value: unknown) {
  const codes = Array.isArray(value) ? value : typeof value === 'string' ? value.split('+') : [];
  const known = codes.length > 0 && codes.length <= 100 && codes.every((code) => matching(code, languageCode));
  return known ? codes.join('+') : undefined;
}

const languageCode = /^(?:[a-z]{2,3}|auto)(?:[-_](?:[A-Z][a-z]{3}|[a-z]{3,4}|[A-Z]{2}))?$/;

const countsOf = (names: readonly string[]) => (value: unknown) => {
  if (typeof value !== 'object' || value === null) return undefined;
  const counts = Object.entries(value).map(
    ([name, count]) => `${names.includes(name) ? name : '?'}:${integer(count) ?? '?'}`,
  );
  return `{${counts.join(', ')}}`;
};

/** What a field of a log event may hold. Each kind gives the value's text, or undefined for a value that it refuses. */
export const fieldKinds = {
  count: (value: unknown) => integer(value),
  bytes: (value: unknown) => integer(value),
  duration: (value: unknown) => (Number.isFinite(value) ? integer(Math.round(value as number)) : undefined),
  decimal: (value: unknown) => (Number.isFinite(value) ? String(Math.round((value as number) * 100) / 100) : undefined),
  boolean: (value: unknown) => (typeof value === 'boolean' ? String(value) : undefined),
  /** The code a process ended with, or null when a signal ended it. */
  exitCode: (value: unknown) => (value === null ? 'none' : integer(value, Number.MIN_SAFE_INTEGER)),
  /** A project, a snapshot or a file, shown as a short hash. */
  ref: reference,
  /** One language code or several, as a list or joined with "+". */
  languages,
  version: (value: unknown) => matching(value, /^v?\d{1,4}(?:\.\d{1,4}){0,3}(?:-[a-z]{1,8}(?:\.\d{1,4})?)?$/),
  channel: (value: unknown) => (typeof value === 'string' && Object.hasOwn(requests, value) ? value : undefined),
  host: (value: unknown) => matching(value, /^(?=.{1,100}$)[a-z0-9-]+(?:\.[a-z0-9-]+)+$/),
  /** The name of an operation, as the program writes it. */
  label: (value: unknown) =>
    typeof value === 'string' && value !== '' ? sanitizeLogTextStrict(value.slice(0, 80)) : undefined,
  /** What became of each thing that a reset removes, such as "logs=removed(3)". */
  resetItems: (value: unknown) => matching(value, /^(?:[a-z-]+=[a-z]+\(\d+(?:,\d+ failed)?\) ?)+$/),
  labelCounts: countsOf(piiLabels),
  engineCounts: countsOf(['opf', 'zef', 'gliner2', 'presidio', 'echo', 'title-rule']),
} as const;

export type FieldKind = keyof typeof fieldKinds;
