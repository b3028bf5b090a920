import { type FieldKind, fieldKinds } from './field-kinds';
import { logEvents } from './log-events';
import { logLineHead, sanitizeLogTextStrict, stackFrame } from './sanitize';

const longestLine = 1000;

/** For each event: its words up to the first field, and a pattern that finds the fields. */
const shapes = Object.values(logEvents).map(({ template, fields }) => {
  const [words, names] = [template.split(/\{\w+\}/), [...template.matchAll(/\{(\w+)\}/g)].map(([, name]) => name!)];
  const literal = words.map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return {
    start: words[0]!,
    pattern: new RegExp(
      `^${literal.join('(.{1,200}?)')}(?: \\[\\w*(?:Error|Exception|Warning)(?: [\\w-]+)?\\](?:: (.*))?)?$`,
    ),
    kinds: names.map((name) => fields[name]!),
  };
});

/**
 * Whether the log wrote a line itself: an event of the catalogue whose fields are of the right kinds, or a frame of a
 * stack. Nothing of a document can stand in it.
 */
export function isOwnLogLine(line: string): boolean {
  if (line.length > longestLine) return false;
  if (stackFrame(line) === line) return true;
  const head = logLineHead.exec(line)?.[0];
  if (!head) return false;
  const message = line.slice(head.length);
  return shapes.some(({ start, pattern, kinds }) => {
    const found = message.startsWith(start) && pattern.exec(message);
    if (!found) return false;
    const values = found.slice(1, -1);
    const errorText = found.at(-1) ?? '';
    return (
      kinds.every((kind, index) => isOfKind(values[index]!, kind)) && sanitizeLogTextStrict(errorText) === errorText
    );
  });
}

/** A text is of a kind when the log writes the value that it stands for in that very way. */
function isOfKind(text: string, kind: FieldKind | readonly string[]): boolean {
  if (text === '?') return true;
  if (typeof kind !== 'string') return kind.includes(text);
  const readings = [text, Number(text), text === 'true', null, countsIn(text)];
  return readings.some((value) => fieldKinds[kind](value) === text);
}

const countsIn = (text: string): Record<string, number> =>
  Object.fromEntries([...text.matchAll(/([\w?-]+):(\d+)/g)].map(([, name, count]) => [name, Number(count)]));
