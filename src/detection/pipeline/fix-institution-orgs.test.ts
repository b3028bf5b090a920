/*
 * Checks that a court's name goes while the longest hit inside it stays: "w Gdyni" at 13–20 beats
 * "Gdyni" at 15–20 despite its lower confidence, 0.3 against 0.4.
 */
import { expect, it } from 'vitest';
import type { PiiLabel } from '../../shared/pii';
import { fixInstitutionOrgs } from './fix-institution-orgs';

it('takes a public body out and keeps the name inside it that an engine labelled otherwise', () => {
  const text = 'Sąd Rejonowy w Gdyni';
  const span = (part: string, label: PiiLabel, confidence: number) => {
    const start = text.indexOf(part);
    return { start, end: start + part.length, text: part, label, confidence };
  };
  const court = span(text, 'private_org', 0.9);
  const hits = [
    { span: court, engineId: 'zef' },
    { span: span('Gdyni', 'private_person', 0.4), engineId: 'zef' },
    { span: span('w Gdyni', 'private_address', 0.3), engineId: 'opf' },
  ];
  // "Jan" is not in the text, so the start of -1 has to be overwritten by hand. The span lies
  // behind the court and must come back unchanged.
  const other = { ...span('Jan', 'private_org', 1), start: 50, end: 53, detectedBy: ['opf'] };
  expect(fixInstitutionOrgs([{ ...court, detectedBy: ['zef'] }, other], hits)).toEqual([
    { ...span('w Gdyni', 'private_address', 0.3), detectedBy: ['opf'] },
    other,
  ]);
});
