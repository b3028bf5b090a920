import type { PiiLabel } from '../../shared/pii';
import { labelOfClass } from './class-labels';

/** A class of a token classifier: outside of everything, or a part of an entity of some kind. */
interface TokenClass {
  /** Begin, inside, end, single; "O" for outside; "" where a kind has one class only. */
  readonly part: 'B' | 'I' | 'E' | 'S' | 'O' | '';
  /** The name without its part, such as "GIVENNAME". */
  readonly kind: string;
  readonly label?: PiiLabel;
}

/** Reads class names such as "O", "B-EMAIL", "I-EMAIL" or "EMAIL". */
export const readClasses = (names: readonly string[]): TokenClass[] =>
  names.map((name) => {
    if (name === 'O') return { part: 'O', kind: '' };
    const [, part = '', kind = name] = /^([BIES])-(.+)$/.exec(name) ?? [];
    return { part: part as TokenClass['part'], kind, label: labelOfClass(kind) };
  });

export interface TokenEntity {
  /** Tokens, the end exclusive. */
  readonly from: number;
  readonly to: number;
  readonly tokenClass: TokenClass;
  /** 0 to 1: how sure the model was of its tokens, on average. */
  readonly confidence: number;
}

/** Finds the likeliest row of classes that can follow each other. `scores` holds a row of class scores for each token. */
export function decodeClasses(scores: Float32Array, classes: readonly TokenClass[]): TokenEntity[] {
  const width = classes.length;
  const length = scores.length / width;
  const chances = logChances(scores, width);
  const mustEnd = classes.some(({ part }) => part === 'E');
  const isOpen = ({ part }: TokenClass) => part === 'B' || part === 'I';
  const goesOn = ({ part }: TokenClass) => part === 'I' || part === 'E';
  const closed = classes.flatMap((c, i) => (mustEnd && isOpen(c) ? [] : [i]));
  const mayFollow = classes.map((next) =>
    goesOn(next) ? classes.flatMap((c, i) => (isOpen(c) && c.kind === next.kind ? [i] : [])) : closed,
  );
  const bestOf = (sums: readonly number[], among: readonly number[]) =>
    among.reduce((best, i) => (sums[i]! > sums[best]! ? i : best), among[0] ?? 0);

  const came = new Int32Array(length * width); // for each token and class, the class before it on the best way there
  let sums = classes.map((c, i) => (goesOn(c) ? Number.NEGATIVE_INFINITY : chances[i]!));
  for (let token = 1; token < length; token++) {
    const bestClosed = bestOf(sums, closed);
    sums = classes.map((_class, i) => {
      const before = mayFollow[i] === closed ? bestClosed : bestOf(sums, mayFollow[i]!);
      came[token * width + i] = before;
      return sums[before]! + chances[token * width + i]!;
    });
  }

  const row = new Int32Array(length);
  for (let token = length - 1, i = bestOf(sums, closed); token >= 0; token--) {
    row[token] = i;
    i = came[token * width + i]!;
  }
  const entities: { from: number; to: number; tokenClass: TokenClass; confidence: number }[] = [];
  for (let token = 0; token < length; token++) {
    const tokenClass = classes[row[token]!]!;
    if (tokenClass.part === 'O') continue;
    const confidence = Math.exp(chances[token * width + row[token]!]!);
    const last = entities.at(-1);
    if (last?.to === token && (goesOn(tokenClass) || (tokenClass.part === '' && tokenClass === last.tokenClass))) {
      last.confidence += (confidence - last.confidence) / (token - last.from + 1);
      last.to++;
    } else {
      entities.push({ from: token, to: token + 1, tokenClass, confidence });
    }
  }
  return entities;
}

/** The logarithms of the classes' chances, token by token. */
function logChances(scores: Float32Array, width: number): Float32Array {
  const chances = new Float32Array(scores.length);
  for (let at = 0; at < scores.length; at += width) {
    const row = scores.subarray(at, at + width);
    const top = row.reduce((a, b) => Math.max(a, b));
    const whole = Math.log(row.reduce((sum, score) => sum + Math.exp(score - top), 0)) + top;
    for (let i = 0; i < width; i++) chances[at + i] = row[i]! - whole;
  }
  return chances;
}
