import { createHash } from 'node:crypto';
import { createReadStream, existsSync, readFileSync } from 'node:fs';
import { stat } from 'node:fs/promises';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { classifyUpdateError, httpStatus, UpdateError, untrustedUpdate } from './update-errors';
import {
  isReleaseVersion,
  longestManifest,
  pickArtifact,
  type ReleaseChannel,
  type UpdateArtifact,
  verifySignedManifest,
} from './update-manifest';

/* The server that releases are published on, and how much of it is believed: docs/updates.md. */

const feedFile = 'update-feed.yml';
const keyFile = 'update-key.json';
const longestSignature = 1024;
const patience = 15_000;

/** A release as the feed announces it. Nothing of it is believed yet. */
export interface UpdateOffer {
  readonly version: string;
  readonly releaseDate?: string;
  readonly files: readonly { readonly url: string; readonly sha512: string; readonly size: number }[];
}

/** Whether this copy of the application came with a feed and with the key that its releases are signed with. */
export const hasUpdateFeed = (resources: string): boolean =>
  [feedFile, keyFile].every((name) => existsSync(join(resources, name)));

/** The address below which all files of the feed lie. */
export function readUpdateFeedBase(resources: string): string {
  try {
    const lines = readFileSync(join(resources, feedFile), 'utf8');
    if (!/^\s*provider:\s*generic\s*$/m.test(lines)) throw new Error('The feed is not of the kind "generic"');
    const address = /^\s*url:(.*)$/m.exec(lines)?.[1]?.trim() ?? '';
    const url = new URL(address.replace(/^(["'])(.*)\1$/, '$2'));
    const { protocol, username, password, search, hash } = url;
    if (protocol !== 'https:' || username || password || search || hash) throw new Error('The address is not allowed');
    return url.href.replace(/\/?$/, '/');
  } catch (error) {
    throw untrustedUpdate(error);
  }
}

function readTrustedUpdateKey(resources: string): string {
  try {
    const { format, publicKey } = JSON.parse(readFileSync(join(resources, keyFile), 'utf8'));
    if (format !== 1 || typeof publicKey !== 'string') throw new Error('The key file has another format');
    return publicKey;
  } catch (error) {
    throw untrustedUpdate(error);
  }
}

/** Asks the feed for a file. */
export async function fetchFromFeed(url: string, fetch: typeof globalThis.fetch, signal?: AbortSignal) {
  const response = await fetch(url, {
    redirect: 'error',
    credentials: 'omit',
    cache: 'no-store',
    headers: { Accept: '*/*', 'User-Agent': 'Quorvan' },
    signal,
  });
  if (!response.ok || !response.body) {
    throw new UpdateError(`The update server refused, status ${response.status}`, { status: response.status });
  }
  return response.body;
}

/** A small text of the feed. A longer one is not read to its end. */
async function fetchCapped(url: string, limit: number, fetch: typeof globalThis.fetch): Promise<string> {
  const parts: Uint8Array[] = [];
  let length = 0;
  for await (const part of await fetchFromFeed(url, fetch, AbortSignal.timeout(patience))) {
    length += part.length;
    if (length > limit) throw untrustedUpdate(new Error('The file is longer than allowed'));
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

/** The newest release that the feed announces for this platform. */
export const fetchOffer = async (feedBase: string, fetch: typeof globalThis.fetch): Promise<UpdateOffer> =>
  JSON.parse(await fetchCapped(`${feedBase}latest-linux-x64.json`, longestManifest, fetch));

/** People who try releases early have a feed of their own. */
const channelOf = (feedBase: string): ReleaseChannel =>
  /\/p\/[\da-f]{32,128}\//.test(new URL(feedBase).pathname) ? 'pilot' : 'stable';

interface FeedAccess {
  readonly resources: string;
  readonly fetch: typeof globalThis.fetch;
  readonly publicKey?: string;
  readonly arch?: string;
}

/** The file that an offer stands for, once the signed manifest of that release names the very same. */
export async function authorizeOfferedUpdate(
  offer: UpdateOffer,
  { resources, fetch, publicKey, arch = process.arch }: FeedAccess,
): Promise<UpdateArtifact> {
  try {
    const { version, files } = offer;
    if (arch !== 'x64' || !isReleaseVersion(version) || files.length !== 1)
      throw new Error('This is no offer for here');
    const base = readUpdateFeedBase(resources);
    const manifest = `${base}platform-release-${version}.json`;
    const [text, signature] = await Promise.all([
      fetchCapped(manifest, longestManifest, fetch),
      fetchCapped(`${manifest}.sig`, longestSignature, fetch),
    ]);
    const expected = { version, channel: channelOf(base) };
    const release = verifySignedManifest(text, signature, publicKey ?? readTrustedUpdateKey(resources), expected);
    const artifact = pickArtifact(release, 'linux-x64');
    const { url, sha512, size } = files[0]!;
    if (url !== artifact.name || sha512 !== artifact.sha512 || size !== artifact.size) {
      throw new Error('The offered file is not the signed one');
    }
    return artifact;
  } catch (error) {
    const isServerAway = classifyUpdateError(error) === 'offline' || (httpStatus(error) ?? 0) >= 500;
    throw isServerAway ? error : untrustedUpdate(error);
  }
}

/** Throws unless the file on the disk is, byte for byte, the one that was signed. */
export async function verifyDownloadedFile(path: string, { size, sha512 }: UpdateArtifact): Promise<void> {
  try {
    const found = await stat(path);
    if (!found.isFile() || found.size !== size) throw new Error('The file has another size');
    const hash = createHash('sha512');
    await pipeline(createReadStream(path), hash);
    if (hash.digest('base64') !== sha512) throw new Error('The file has another digest');
  } catch (error) {
    throw untrustedUpdate(error);
  }
}
