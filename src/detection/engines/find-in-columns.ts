import type { PiiLabel } from '../../shared/pii';
import type { EngineSpan } from './pii-engine';
import { labelOfHead } from './rules/table-heads';

interface Table {
  readonly separator: string;
  readonly labels: readonly (PiiLabel | undefined)[];
}

interface Cell {
  readonly start: number;
  readonly end: number;
}

const separators = [',', ';', '\t', '|'];
const surrounds = (sign: string | undefined) => !!sign && ' "\t\'();'.includes(sign);

/** The columns of "INSERT INTO people (id, name) VALUES" and a row of its values, "(1, 'Ada')," */
const sqlHead = /INSERT INTO [^()]{1,99}\(([^()]+)\) *VALUES *$/i;
const sqlRow = /^[ \t]*\((?=.*\)[,;]?[ \t]*$)/;

/** The cells of a line, without their quotation marks and the blanks around them. */
function cellsOf(line: string, separator: string): Cell[] {
  const cells: Cell[] = [];
  let next = 0;
  let quoted = false;
  const isSql = sqlRow.test(line);
  const quote = isSql ? "'" : '"';
  const length = isSql ? line.lastIndexOf(')') : line.length;
  for (let i = 0; i <= length; i++) {
    if (line[i] === quote) quoted = !quoted;
    if (i < length && (quoted || line[i] !== separator)) continue;
    let [start, end] = [next, i];
    while (start < end && surrounds(line[start])) start++;
    while (start < end && surrounds(line[end - 1])) end--;
    cells.push({ start, end });
    next = i + 1;
  }
  return cells;
}

const sqlHeadBeforeRow = /\) VALUES ?(?=\()/i;

interface Line {
  readonly line: string;
  readonly index: number;
}

/** The lines of a text. A pattern would run out of stack on a line of some megabytes. */
function* linesOf(text: string): Generator<Line> {
  for (let index = 0; index < text.length; ) {
    const next = text.indexOf('\n', index);
    const end = next < 0 ? text.length : next;
    const line = text.slice(index, end);
    const head = line.length < 5000 ? sqlHeadBeforeRow.exec(line) : undefined;
    const row = head ? head.index + head[0].length : 0;
    if (row > 0) yield { line: line.slice(0, row), index };
    yield row > 0 ? { line: line.slice(row), index: index + row } : { line, index };
    index = end + 1;
  }
}

/** Finds what the head of a table or a form says of the values below it. */
export function* findBelowHeads(text: string): Generator<EngineSpan> {
  const lines = [...linesOf(text)];
  yield* findInColumns(lines);
  yield* findBelowLabels(lines);
}

/** Whether the values may stand below a head with these labels. */
const isRow = (values: readonly string[], labels: Table['labels']): boolean =>
  values.length === labels.length &&
  !values.some((value, i) => labels[i] === 'private_phone' && /^\d$/.test(value)) && // the pins of a plug
  // Below two fields of a form stand the next two labels.
  (labels.length > 2 || values.every((value, i) => labels[i] === 'private_person' || /[\d@]|^$/.test(value)));

/** Finds the values of a table whose head names at least two things about people: "first_name,dob,city". */
function* findInColumns(lines: readonly Line[]): Generator<EngineSpan> {
  let table: Table | undefined;
  for (const { line: written, index } of lines) {
    const line = withTabs(written);
    if (table) {
      const { separator, labels } = table;
      const cells = cellsOf(line, separator);
      const values = cells.map(({ start, end }) => written.slice(start, end));
      if (isRow(values, labels)) {
        for (const [i, value] of values.entries()) {
          const label = labels[i];
          if (!label || !/[\p{L}\p{N}]/u.test(value) || /^(?:null|none|n\/a|system|root)$/i.test(value)) continue;
          const { start, end } = cells[i]!;
          yield { start: index + start, end: index + end, text: value, label, confidence: 0.85 };
        }
        continue;
      }
    }
    const isStillTable = table?.separator === '\t' && line.trim();
    table = headOf(line) ?? (isStillTable ? table : undefined);
  }
}

/** A page's text sets columns apart by blanks, a table in Markdown does so by lines. */
const withTabs = (line: string) =>
  line.includes('|') ? line : line.replace(/ {2,}/g, (blanks) => `\t${blanks.slice(1)}`);

/** "le  nom  de chemin d'un programme": a line that blanks fill up to the margin. */
const isSentence = (line: string, heads: number) =>
  line.split(/\s+/).length > 2 * heads && /(?:(?<!\p{L})\p{Ll}{2,},?\s+){3}/u.test(line);

/** "    'end', 'fun', 'local', 'then'," */
const isProgramList = /^\s*'[^',]*', *'/;

function headOf(text: string): Table | undefined {
  if (text.length > 2000 || isProgramList.test(text)) return;
  const line = sqlHead.exec(text)?.[1] ?? text;
  for (const separator of separators) {
    if (!line.includes(separator)) continue;
    const heads = line.split(separator);
    if (heads.length < 3 && separator !== '|') continue; // two fields of a form
    const labels = heads.map(labelOfHead);
    if (heads.length < 3 && !labels.every(Boolean)) continue;
    const isOnlyShort = heads.every((head, i) => !labels[i] || /^[ "]*\p{Lu}{1,5}[ "]*$/u.test(head)); // "Spain | ES | NIF | Tax"
    const users = labels.filter((label) => label === 'private_username').length; // "Reporter;Assignee"
    const named = labels.filter(Boolean);
    if ((new Set(named).size > 1 || users > 1) && !isOnlyShort && !isSentence(line, named.length))
      return { separator, labels };
  }
}

/** Too long for a value, or a sentence. */
const isProse = (line: string) => line.length > 90 || /(?:(?<!\p{L})\p{Ll}{2,},? ){4}/u.test(line);

/** Finds the values of a form that lost its layout: each stands on the line below its label. */
function* findBelowLabels(lines: readonly Line[]): Generator<EngineSpan> {
  const labels = lines.map(({ line }) => {
    const label = line.trim();
    return label.length < 40 ? labelOfHead(label.replace(/\(.*\)/, '')) : undefined;
  });
  const below = lines.slice(1).flatMap(({ line, index }, before) => {
    const label = labels[before];
    if (!label || labels[before + 1]) return [];
    const value = line.trim();
    const start = index + line.indexOf(value);
    const isValue = label === 'private_person' ? /^\p{Lu}[^\d:]{2,60}$/u.test(value) : /^[^:]{0,60}\d/.test(value);
    return isValue && !isProse(value)
      ? [{ start, end: start + value.length, text: value, label, confidence: 0.85 }]
      : [];
  });
  if (new Set(below.map(({ label }) => label)).size > 1) yield* below;
}
