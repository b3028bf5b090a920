/*
 * Runs validateUpdateManifest on a sound manifest with one change per row. A change replaces whole
 * top-level fields, so rows that alter a file spread the sound artifact again. Accepted rows must
 * come back with the change in them, the others must throw.
 */
import { expect, it } from 'vitest';
import { validateUpdateManifest } from './update-manifest';

/**
 * The first 8 in the name belongs to 1.0.8, so replace('8', '9') below gives 1.0.9 and leaves x86
 * alone.
 */
const linux = { platform: 'linux-x64', kind: 'installer', name: 'Quorvan-1.0.8-linux-x86_64.AppImage', size: 1 };
const artifact = { ...linux, sha512: `${'a'.repeat(86)}==` };
const manifest = { schema: 1, version: '1.0.8', commit: 'A'.repeat(40), channel: 'pilot', artifacts: [artifact] };

it.each<[string, object, boolean]>([
  ['as it should be', {}, true],
  [
    'of a Mac',
    { artifacts: [{ ...artifact, platform: 'mac-x64', kind: 'update', name: 'Quorvan-1.0.8-mac-x64.zip' }] },
    true,
  ],
  ['of another form', { schema: 2 }, false],
  ['with a strange version', { version: '1.0' }, false],
  ['with no file', { artifacts: [] }, false],
  ['with a file twice', { artifacts: [artifact, artifact] }, false],
  ['with too many files', { artifacts: Array(17).fill(artifact) }, false],
  ['with an empty file', { artifacts: [{ ...artifact, size: 0 }] }, false],
  ['with a file of another version', { artifacts: [{ ...artifact, name: linux.name.replace('8', '9') }] }, false],
  ['with a path', { artifacts: [{ ...artifact, name: '..' }] }, false],
  [
    'with a part of an update for Linux',
    { artifacts: [{ ...artifact, kind: 'update', name: 'Quorvan-1.0.8-undefined' }] },
    false,
  ],
])('judges a manifest %s', (_what, change, isValid) => {
  const validate = () => validateUpdateManifest({ ...manifest, ...change });
  // All three messages of the validator contain these words, so a row does not tell which check
  // refused it.
  if (isValid) expect(validate()).toMatchObject(change);
  else expect(validate).toThrow(/signed update/);
});
