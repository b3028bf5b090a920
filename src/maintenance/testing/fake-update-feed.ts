import { createHash, generateKeyPairSync, type KeyObject, sign } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { createServer } from 'node:https';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

/** The key and the certificate of a server on this machine. */
export const localhostPem = join(import.meta.dirname, 'localhost.pem');

/** A feed of releases with a signing key of its own. */
export async function startFakeUpdateFeed() {
  const pem = readFileSync(localhostPem);
  const files = new Map<string, string | Buffer>();
  /** Answers that are made by hand, such as one that never ends. */
  const special = new Map<string, (response: ServerResponse) => void>();
  const server = createServer({ key: pem, cert: pem }, ({ url = '' }, response) => {
    const answer = special.get(url);
    const file = files.get(url);
    if (answer) answer(response);
    else response.writeHead(file === undefined ? 404 : 200).end(file);
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  const keys = generateKeyPairSync('ed25519');

  return {
    files,
    special,
    /** Makes an application know this feed. */
    addTo(resources: string): void {
      const { port } = server.address() as AddressInfo;
      const publicKey = keys.publicKey.export({ type: 'spki', format: 'pem' });
      mkdirSync(resources, { recursive: true });
      writeFileSync(join(resources, 'update-feed.yml'), `provider: generic\nurl: 'https://127.0.0.1:${port}/feed'\n`);
      writeFileSync(join(resources, 'update-key.json'), JSON.stringify({ format: 1, publicKey }));
    },
    /** Puts a release on the feed, signed with the right key unless another is given. Answers the path of its file. */
    publish(
      version: string,
      content: string,
      { key = keys.privateKey, signedVersion = version }: { key?: KeyObject; signedVersion?: string } = {},
    ): string {
      const name = `Quorvan-${version}-linux-x86_64.AppImage`;
      const size = Buffer.byteLength(content);
      const sha512 = createHash('sha512').update(content).digest('base64');
      const artifact = { platform: 'linux-x64', kind: 'installer', size, sha512 };
      const manifest = JSON.stringify({
        schema: 1,
        version: signedVersion,
        commit: 'a'.repeat(40),
        channel: 'stable',
        artifacts: [{ ...artifact, name: name.replace(version, signedVersion) }],
      });
      files.set(`/feed/platform-release-${version}.json`, manifest);
      files.set(
        `/feed/platform-release-${version}.json.sig`,
        sign(null, Buffer.from(manifest), key).toString('base64'),
      );
      files.set('/feed/latest-linux-x64.json', JSON.stringify({ version, files: [{ url: name, sha512, size }] }));
      files.set(`/feed/${name}`, content);
      return `/feed/${name}`;
    },
    close(): void {
      server.close();
      server.closeAllConnections();
    },
  };
}
