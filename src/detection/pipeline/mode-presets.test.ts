/*
 * Checks which engines a request ends up with, by a mode's language rules or by a hand-picked
 * list. The table compares what `selectEngines` runs and what it leaves out. The last test covers
 * `presetForRequest`, which supplies the preset or null.
 */
import { expect, it } from 'vitest';
import type { EngineId } from '../../shared/pii';
import { getModePreset, type ModePreset, presetForRequest, selectEngines } from './mode-presets';

const validIds = new Set<EngineId>(['zef', 'presidio', 'opf', 'gliner2']);
const secure = getModePreset('secure');
/**
 * English rejects the only engine here. One rejected of one is not fewer, so `enginesToSkip` drops
 * the rejection and opf runs.
 */
const onlyForGerman: ModePreset = { ...secure, engines: ['opf'], engineLanguages: { opf: { only: ['de'] } } };

it.each<[string, Omit<Parameters<typeof selectEngines>[0], 'validIds'>, string[], string[]]>([
  ['leaves opf out for Polish', { preset: secure, language: 'PL_pl' }, ['zef', 'presidio'], ['opf']],
  ['runs all without a language', { preset: secure }, ['opf', 'zef', 'presidio'], []],
  ['rather runs all than none', { preset: onlyForGerman, language: 'en' }, ['opf'], []],
  ['lets picked engines win', { preset: secure, engineOverride: ['presidio', 'x'] }, ['presidio'], []],
  ['selects nothing from unknown ids', { preset: secure, engineOverride: ['x'] }, [], []],
  [
    'takes an empty pick for none',
    { preset: secure, engineOverride: [], language: 'pl' },
    ['zef', 'presidio'],
    ['opf'],
  ],
  ['selects nothing without a mode and a pick', { preset: null }, [], []],
])('%s', (_, request, engineIds, skipped) =>
  expect(selectEngines({ ...request, validIds })).toEqual({ engineIds, skipped }),
);

it('knows no preset for picked engines and names the modes when it is asked for another', () => {
  expect(presetForRequest('legal', ['zef'])).toBeNull();
  expect(presetForRequest('legal', [])).toBe(getModePreset('legal'));
  // Plain objects inherit a property of this name, so a bare lookup in the presets would find a
  // function instead of failing.
  expect(() => presetForRequest('constructor')).toThrow(
    '"constructor". Valid modes: secure, legal, developer, medical',
  );
});
