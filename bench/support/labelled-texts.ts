import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { type PiiLabel, piiKinds, piiLabels } from '../../src/shared/pii';

export interface Mark {
  readonly start: number;
  readonly end: number;
  readonly label: PiiLabel;
  /** Which of the text's people it is, where the text tells. */
  readonly owner?: string;
}

interface LabelledText {
  readonly name: string;
  readonly language: string;
  readonly text: string;
  readonly marks: readonly Mark[];
}

/** Marks are written with the words of placeholders. */
const labels = new Map(piiLabels.map((label) => [piiKinds[label].word.toLowerCase(), label]));

/** Takes the marks, written {{phone|601 202 303}} or {{person anna|Anna Nowak}}, out of a text. */
function read(name: string, marked: string): LabelledText {
  const marks: Mark[] = [];
  let text = '';
  let last = 0;
  for (const match of marked.matchAll(/\{\{(\w+)(?: (\w+))?\|([\s\S]*?)\}\}/g)) {
    text += marked.slice(last, match.index);
    const label = labels.get(match[1]!);
    if (!label) throw new Error(`${name}: unknown mark "${match[1]}"`);
    const value = match[3]!;
    marks.push({ start: text.length, end: text.length + value.length, label, owner: match[2] });
    text += value;
    last = match.index + match[0].length;
  }
  return { name, language: name.slice(0, 2), text: text + marked.slice(last), marks };
}

/** The texts of a folder. A file's name begins with its language. */
export const labelledTexts = (folder: string): LabelledText[] =>
  readdirSync(folder).map((file) => read(basename(file, '.txt'), readFileSync(`${folder}/${file}`, 'utf8')));
