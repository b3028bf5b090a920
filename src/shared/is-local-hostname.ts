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

const isLoopbackQuad = (host: string): boolean =>
  /^127(?:\.\d{1,3}){3}$/.test(host) && host.split('.').every((part) => Number(part) <= 255);
