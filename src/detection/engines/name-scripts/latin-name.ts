import type { ScoredName } from './name-script';

const latinName = /[A-Z][a-z]{2,15}(?: [A-Z][a-z]{1,15}){0,2}(?![\w.@-])/y;

/** A name in Latin letters within another script, which only a title or a role tells from other words: "驗光師Kelvin". */
export function* latinNamesAt(text: string, start: number): Generator<ScoredName> {
  latinName.lastIndex = start;
  const name = latinName.exec(text)?.[0];
  if (name) yield { start, end: start + name.length, points: 1.5 };
}
