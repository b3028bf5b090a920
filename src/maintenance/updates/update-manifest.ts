import { createPublicKey, verify } from 'node:crypto';
import { isRecord } from '../../shared/is-record';

/*
 * The signed manifest of a release: which files belong to it. An update is installed only when its file stands there.
 */

type Platform = 'linux-x64' | 'win-x64' | 'win-x64-portable' | 'mac-x64' | 'mac-arm64';
type ArtifactKind = 'installer' | 'update';
export type ReleaseChannel = 'stable' | 'pilot';

/** For each platform, how the names of its files end. */
const fileNames: Readonly<Record<Platform, Readonly<Partial<Record<ArtifactKind, string>>>>> = {
  'linux-x64': { installer: 'linux-x86_64.AppImage' },
  'win-x64': { installer: 'win-x64.exe' },
  'win-x64-portable': { installer: 'win-x64-portable.exe' },
  'mac-x64': { installer: 'mac-x64.dmg', update: 'mac-x64.zip' },
  'mac-arm64': { installer: 'mac-arm64.dmg', update: 'mac-arm64.zip' },
};

export interface UpdateArtifact {
  readonly platform: Platform;
  readonly kind: ArtifactKind;
  readonly name: string;
  /** In bytes. */
  readonly size: number;
  /** The digest of the file in base64. */
  readonly sha512: string;
}

interface UpdateManifest {
  readonly schema: 1;
  readonly version: string;
  readonly commit: string;
  readonly channel: ReleaseChannel;
  readonly artifacts: readonly UpdateArtifact[];
}

export const longestManifest = 65_536;

const matches = (value: unknown, pattern: RegExp): value is string => typeof value === 'string' && pattern.test(value);

export const isReleaseVersion = (value: unknown): value is string =>
  matches(value, /^\d+\.\d+\.\d+(?:[-+][0-9A-Za-z.-]+)?$/);

/** The manifest when its text is signed with the key, and of the version and channel that are expected. Throws otherwise. */
export function verifySignedManifest(
  text: string,
  signature: string,
  publicKey: string,
  expected: { readonly version?: string; readonly channel?: ReleaseChannel } = {},
): UpdateManifest {
  const bytes = Buffer.from(text);
  if (bytes.length > longestManifest || !matches(signature.trim(), /^[A-Za-z0-9+/]{86}==$/)) {
    throw new Error('Invalid update manifest or signature.');
  }
  const key = createPublicKey(publicKey);
  if (key.asymmetricKeyType !== 'ed25519' || !verify(null, bytes, key, Buffer.from(signature, 'base64'))) {
    throw new Error('Update manifest signature does not match the trusted key.');
  }
  const manifest = validateUpdateManifest(JSON.parse(text));
  const { version = manifest.version, channel = manifest.channel } = expected;
  if (manifest.version !== version || manifest.channel !== channel) {
    throw new Error('The signed release is not the one that was offered.');
  }
  return manifest;
}

/** Throws unless a value has the form of a manifest, with each file named after its platform and version. */
export function validateUpdateManifest(value: unknown): UpdateManifest {
  const { schema, version, commit, channel, artifacts } = isRecord(value) ? value : {};
  if (
    schema !== 1 ||
    !isReleaseVersion(version) ||
    !matches(commit, /^[\da-f]{40}$/i) ||
    (channel !== 'stable' && channel !== 'pilot') ||
    !Array.isArray(artifacts) ||
    artifacts.length < 1 ||
    artifacts.length > 16
  ) {
    throw new Error('Invalid signed update manifest.');
  }
  const names = new Set<string>();
  for (const artifact of artifacts) {
    if (!isArtifact(artifact)) throw new Error('Invalid signed update artifact.');
    const ending = fileNames[artifact.platform][artifact.kind];
    if (!ending || artifact.name !== `Quorvan-${version}-${ending}` || names.has(artifact.name)) {
      throw new Error('Unexpected signed update artifact.');
    }
    names.add(artifact.name);
  }
  return value as unknown as UpdateManifest;
}

const isArtifact = (value: unknown): value is UpdateArtifact =>
  isRecord(value) &&
  typeof value.platform === 'string' &&
  Object.hasOwn(fileNames, value.platform) &&
  (value.kind === 'installer' || value.kind === 'update') &&
  matches(value.name, /^[A-Za-z0-9._-]+$/) &&
  Number.isSafeInteger(value.size) &&
  Number(value.size) >= 1 &&
  matches(value.sha512, /^[A-Za-z0-9+/]{86}==$/);

/** The one file of a release for a platform. */
export function pickArtifact(
  { artifacts }: UpdateManifest,
  platform: Platform,
  kind: ArtifactKind = 'installer',
): UpdateArtifact {
  const [artifact, ...others] = artifacts.filter((each) => each.platform === platform && each.kind === kind);
  if (!artifact || others.length > 0) {
    throw new Error('The signed release has no unique artifact for this platform.');
  }
  return artifact;
}
