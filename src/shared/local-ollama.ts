/** Where the local vision-model server answers unless the user says otherwise. */
export const defaultOllamaUrl = 'http://127.0.0.1:11434';

const octet = /^\d{1,3}$/;
const isLoopbackQuad = (host: string): boolean => {
  const parts = host.split('.');
  return parts.length === 4 && parts[0] === '127' && parts.every((part) => octet.test(part) && Number(part) <= 255);
};

/** Whether a host name means this computer, in any of its spellings. Look-alikes such as "127.0.0.1.example.org" don't. */
export function isLocalHostname(host: string): boolean {
  const name = host
    .trim()
    .toLowerCase()
    .replace(/\.$/, '')
    .replace(/^\[|\]$/g, '');
  if (name === 'localhost' || name === '::1' || isLoopbackQuad(name)) return true;
  const mapped = /^::ffff:(.+)$/.exec(name)?.[1] ?? '';
  const groups = /^([\da-f]{1,4}):[\da-f]{1,4}$/.exec(mapped);
  return isLoopbackQuad(mapped) || (groups !== null && Number.parseInt(groups[1]!, 16) >> 8 === 127);
}

/** Whether the address of the vision-model server is on this computer. No address means the default one. */
export function isLocalOllamaUrl(url: string | null | undefined): boolean {
  if (!url) return true;
  if (!URL.canParse(url)) return false;
  const { protocol, hostname } = new URL(url);
  return ['http:', 'https:'].includes(protocol) && isLocalHostname(hostname);
}
