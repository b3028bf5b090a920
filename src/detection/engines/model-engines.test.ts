/*
 * Tests the three model engines from loading to spans without their real models. Each test writes
 * a tiny ONNX model and a tokenizer to a fresh folder, lets the engine load them from there, and
 * compares labels and texts. Token ids tie the two together: the row of a score table must be the
 * id that the tokenizer gives the word. The manifest is mocked and shared, and the opf test
 * changes the sizes in it.
 */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PiiEngine } from './pii-engine';
import { constant, node, onnxModel, value } from './testing/tiny-onnx';
import { byteTokenizer, wordTokenizer } from './testing/tiny-tokenizers';

/* Each engine runs a small model that is made here: it looks a token up in a table of scores. */

const manifest = vi.hoisted(() => {
  const source = (folder: string) => ({
    folder,
    revision: 'r1',
    urls: [],
    files: {} as Record<string, { size: number; sha256: string }>,
  });
  return {
    tokenHost: '',
    zef: source('zef'),
    opf: source('opf'),
    opfTokenizer: source('opf-t'),
    gliner2: source('gliner2'),
  };
});
// These sizes are mere fillers: zef and gliner2 read from the folder "own", and the lengths of
// what is put there are never entered here.
for (const name of ['model_int8.onnx', 'tokenizer.json', 'tokenizer_config.json', 'config.json'])
  manifest.zef.files[name] = manifest.gliner2.files[name] = { size: 1, sha256: '' };
manifest.opf.files['model_q4.onnx'] = { size: 0, sha256: '' };
manifest.opfTokenizer.files['tokenizer.json'] = { size: 0, sha256: '' };
// Two bytes are the length of the "{}" that the opf test writes.
manifest.opfTokenizer.files['tokenizer_config.json'] = { size: 2, sha256: '' };
// Vitest lifts this call above the imports, so the factory may use `manifest` only because that
// comes from `vi.hoisted`.
vi.mock('../models/model-manifest.json', () => ({ default: manifest }));

/**
 * Imported only now, so that the modules of the engines first run when the manifest is mocked and
 * filled.
 */
const { ZefEngine } = await import('./zef-engine');
const { OpfEngine, opfClasses } = await import('./opf-engine');
const { Gliner2Engine } = await import('./gliner2-engine');

let folder: string;
// Opf gets no folder of its own here, so its files go below the models folder, by the folder and
// revision in the manifest.
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'quorvan-engines-'));
  vi.stubEnv('QUORVAN_MODELS_DIR', folder);
  vi.stubEnv('QUORVAN_ZEF_MODEL_DIR', join(folder, 'own'));
  vi.stubEnv('QUORVAN_GLINER2_MODEL_DIR', join(folder, 'own'));
});
afterEach(() => vi.unstubAllEnvs());

/**
 * Writes bytes as they are and other objects as JSON. The length returned is what the manifest
 * needs as the size.
 */
function put(path: string, content: Uint8Array | object): number {
  const data = content instanceof Uint8Array ? content : Buffer.from(JSON.stringify(content));
  mkdirSync(dirname(join(folder, path)), { recursive: true });
  writeFileSync(join(folder, path), data);
  return data.length;
}

/** Gives each token the class that `classOf` tells, and "O" to all others. */
function classifier(tokens: number, classes: readonly string[], classOf: Readonly<Record<number, string>>) {
  // One row for each token id and one column for each class: 9 for the class of the token, 0
  // elsewhere. By softmax, a 9 among five zeros comes to about 0.999.
  const scores = Array.from({ length: tokens }, (_, id) =>
    classes.map((name) => (name === (classOf[id] ?? 'O') ? 9 : 0)),
  );
  // `Gather` picks the row of each input id, so the scores of a token never depend on its
  // neighbours. No node reads the attention mask.
  return onnxModel({
    inputs: [value('input_ids', 'int64', [1, 'tokens']), value('attention_mask', 'int64', [1, 'tokens'])],
    outputs: [value('logits', 'float', [1, 'tokens', classes.length])],
    constants: [constant('scores', 'float', [tokens, classes.length], scores.flat())],
    nodes: [node('Gather', 'scores input_ids', 'logits')],
  });
}

/**
 * Checks each span against the text first, so a wrong offset fails even where label and value are
 * right.
 */
async function found(engine: PiiEngine, text: string) {
  const spans = await engine.detect(text, {});
  for (const { start, end, text: value, confidence } of spans) {
    expect(text.slice(start, end)).toBe(value);
    expect(confidence).toBeGreaterThan(0.9);
  }
  return spans.map(({ text: value, label }) => `${label}: ${value}`);
}

const zefClasses = ['O', 'B-GIVENNAME', 'I-GIVENNAME', 'B-SURNAME', 'I-SURNAME', 'B-EYECOLOR'];

/**
 * `classes` changes only the names in the configuration; the model keeps its six. The seven words
 * have the ids 3 to 9, hence the ten rows and "▁Jan" at 3.
 */
function putZef(classes = zefClasses) {
  const words = ['▁Jan', '▁Kowal', 'ski', '▁blue', '▁', 'a', ','];
  put('own/tokenizer.json', wordTokenizer(words));
  put('own/tokenizer_config.json', {});
  put('own/config.json', { id2label: Object.fromEntries(classes.map((name, i) => [i, name])) });
  const classOf = { 3: 'B-GIVENNAME', 4: 'B-SURNAME', 5: 'I-SURNAME', 6: 'B-EYECOLOR' };
  put('own/model_int8.onnx', classifier(10, zefClasses, classOf));
}

it('zef finds every name once over the windows of a long text, with offsets into all of it', async () => {
  putZef();
  const engine = new ZefEngine();
  await expect(engine.detect('Jan')).rejects.toThrow('not loaded');
  const percents: number[] = [];
  // Both calls share one load. Only the first passes a listener, so the percents show that the
  // model was loaded once.
  await Promise.all([engine.load((percent) => percents.push(percent)), engine.load()]);
  expect([percents, engine.isReady()]).toEqual([[96, 100], true]);

  // The emoji takes two UTF-16 units, and "ﬁ" is one sign that compatibility normalization turns
  // into two, so offsets counted in other units would miss the name. "blue" gets the class
  // EYECOLOR and must not be reported.
  expect(await found(engine, '😀 ﬁ é Jan Kowalski, blue')).toEqual(['private_person: Jan Kowalski']);
  const sentence = 'Tu 😀 stoi Jan Kowalski, a dalej nic. ';
  // The text has 500 times 38, or 19,000 units. Exactly 500 names means that none is lost or
  // doubled where windows meet.
  expect(await found(engine, sentence.repeat(500))).toEqual(Array(500).fill('private_person: Jan Kowalski'));
  // One word of 5,000 letters offers no blank to cut at, and the next text is nothing but blanks.
  expect(await found(engine, 'x'.repeat(5000))).toEqual([]);
  expect(await found(engine, ' \n '.repeat(5000))).toEqual([]);
});

// The same engine is used throughout: a failed load must leave nothing behind that stops the next
// from starting afresh.
it('zef says what is wrong with its files, and loads once they are right', async () => {
  const engine = new ZefEngine();
  await expect(engine.load()).rejects.toThrow('model_int8.onnx is missing');
  putZef([...zefClasses, 'B-ONE-MORE']);
  await expect(engine.load()).rejects.toThrow('tells 6 classes apart, but 7 are named');
  expect(engine.isReady()).toBe(false);
  putZef();
  await engine.load();
  expect(engine.isReady()).toBe(true);
});

it('opf puts together what its four classes a label take apart', async () => {
  const words = ['ĠAnna', 'ĠÅ»ak', 'ĠLipowa', 'Ġ5', 'ĠOla'];
  // "ĠAnna" has the id 259 and "ĠOla" 263. The tokenizer works on bytes, so the two bytes of "Ż"
  // appear as "Å»" in the word list. B and E join two tokens into one span, and S is a span of one
  // token.
  const first = 3 + 256;
  const classOf = {
    [first]: 'B-private_person',
    [first + 1]: 'E-private_person',
    [first + 2]: 'B-private_address',
    [first + 3]: 'E-private_address',
    [first + 4]: 'S-private_person',
  };
  const tokenizer = byteTokenizer(words);
  const tokens = Object.keys(tokenizer.model.vocab).length;
  // The real sizes must be entered before `load`, since the manifest starts with 0 for these
  // files.
  manifest.opf.files['model_q4.onnx']!.size = put('opf/r1/model_q4.onnx', classifier(tokens, opfClasses, classOf));
  manifest.opfTokenizer.files['tokenizer.json']!.size = put('opf-t/r1/tokenizer.json', tokenizer);
  put('opf-t/r1/tokenizer_config.json', {});
  const engine = new OpfEngine();
  await engine.load();
  expect(await found(engine, 'Pani 😀 Anna Żak, Lipowa 5 i Ola')).toEqual([
    'private_person: Anna Żak',
    'private_address: Lipowa 5',
    'private_person: Ola',
  ]);
});

it('gliner2 takes the best spans that do not overlap', async () => {
  // A span's score is that of its first word and its last word together.
  const labels = 7;
  const words = ['▁Anna', '▁Nowak', '▁Kraków', '▁w', '▁person', '▁address'];
  // The two markers given to `wordTokenizer` come on top of the three ids before the words in
  // `putZef`, so "▁Anna" is 5 and "▁Kraków" 7.
  const first = 5;
  // "Anna Nowak" gets 8 + 4 = 12, while "Anna" alone gets 8 + 0 and "Nowak" alone 4 + 4, so the
  // longer span must win over both. Other ids and labels get -9: "w Kraków" comes to -9 + 4 = -5.
  // Labels 0 and 1 are person and address, in the order in which the engine asks for them.
  const scores = (rows: Readonly<Record<number, readonly [label: number, score: number]>>) =>
    Array.from({ length: first + words.length }, (_, id) =>
      Array.from({ length: labels }, (_, label) => (rows[id]?.[0] === label ? rows[id][1] : -9)),
    ).flat();
  const shape = [first + words.length, labels];
  // `Compress` keeps the ids that the words mask marks, so the word numbers in `span_idx` can look
  // up an id. The span mask becomes 0 for a span that fits and -1 for one that does not; times
  // 1000, that puts misfits far below all others. The result has 12 spans for each word.
  const model = onnxModel({
    inputs: [
      value('input_ids', 'int64', [1, 'tokens']),
      value('attention_mask', 'int64', [1, 'tokens']),
      value('words_mask', 'int64', [1, 'tokens']),
      value('text_lengths', 'int64', [1, 1]),
      value('span_idx', 'int64', [1, 'spans', 2]),
      value('span_mask', 'bool', [1, 'spans']),
    ],
    outputs: [value('logits', 'float', [1, 'words', 12, labels])],
    constants: [
      constant('flat', 'int64', [1], [-1]),
      constant('zero', 'int64', [], [0]),
      constant('one', 'int64', [], [1]),
      constant('oneFloat', 'float', [1], [1]),
      constant('much', 'float', [1], [1000]),
      constant('rows', 'int64', [3], [1, -1, 1]),
      constant('shape', 'int64', [4], [1, -1, 12, labels]),
      constant('firstScores', 'float', shape, scores({ 5: [0, 8], 6: [0, 4], 7: [1, 8] })),
      constant('lastScores', 'float', shape, scores({ 5: [0, 0], 6: [0, 4], 7: [1, 4] })),
    ],
    nodes: [
      node('Reshape', 'input_ids flat', 'ids'),
      node('Reshape', 'words_mask flat', 'mask'),
      node('Cast', 'mask', 'isWord', { to: 9 }),
      node('Compress', 'ids isWord', 'wordIds'),
      node('Gather', 'span_idx zero', 'firsts', { axis: 2 }),
      node('Gather', 'span_idx one', 'lasts', { axis: 2 }),
      node('Gather', 'wordIds firsts', 'firstIds'),
      node('Gather', 'wordIds lasts', 'lastIds'),
      node('Gather', 'firstScores firstIds', 'a'),
      node('Gather', 'lastScores lastIds', 'b'),
      node('Add', 'a b', 'sum'),
      node('Cast', 'span_mask', 'fits', { to: 1 }),
      node('Sub', 'fits oneFloat', 'misfit'),
      node('Mul', 'misfit much', 'loss'),
      node('Reshape', 'loss rows', 'lossRows'),
      node('Add', 'sum lossRows', 'all'),
      node('Reshape', 'all shape', 'logits'),
    ],
  });
  put('own/model_int8.onnx', model);
  put('own/tokenizer.json', wordTokenizer(words, ['<<ENT>>', '<<SEP>>']));
  put('own/tokenizer_config.json', {});
  const engine = new Gliner2Engine();
  await engine.load();
  const sentence = 'Tu 😀 mieszka Anna Nowak w Kraków. ';
  const each = ['private_person: Anna Nowak', 'private_address: Kraków'];
  expect(await found(engine, sentence)).toEqual(each);
  expect(await found(engine, sentence.repeat(200))).toEqual(Array(200).fill(each).flat());
  // Neither case nor the sign between the parts of a tag may matter, and no language at all is
  // refused.
  expect(['pl', 'PL-pl', 'pl_PL', 'en', undefined].map((language) => engine.supportsLanguage(language))).toEqual([
    ...[true, true, true, false, false],
  ]);
});
