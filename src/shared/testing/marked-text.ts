import type { MaskEntry } from '../mask-entries';
import type { PiiLabel } from '../pii';

const mark = /\{(\w+)(?: (tail|manual|legacy)| from ([^:}]+))?:([^}]*)\}/g;

/**
 * Reads "Dear {private_person:Jan}" as a text and the mask over it. A mark can also say "tail", "manual",
 * "legacy" or "from Jan" after its label.
 */
export function readMarkedText(marked: string): { source: string; mask: MaskEntry[] } {
  const mask: MaskEntry[] = [];
  let source = '';
  let end = 0;
  for (const { 0: whole, 1: label, 2: kind, 3: propagatedFrom = null, 4: value, index } of marked.matchAll(mark)) {
    source += marked.slice(end, index);
    end = index + whole.length;
    const start = source.length;
    source += value;
    mask.push({
      start,
      end: source.length,
      label: label as PiiLabel,
      origin: kind === 'legacy' ? null : kind === 'manual' ? 'manual' : 'detector',
      propagatedFrom,
      mergeTail: kind === 'tail',
    });
  }
  return { source: source + marked.slice(end), mask };
}
