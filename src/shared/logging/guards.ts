import { BlockList, isIP } from 'node:net';
import { isAbsolute, relative, resolve, sep } from 'node:path';

/** Something from outside that is refused. The window sees the message. */
export class SecurityError extends Error {
  override readonly name = 'SecurityError';
  readonly code: string;

  constructor(message: string, code: string) {
    super(message);
    this.code = code;
  }
}

/** The absolute path when it is one of the roots or lies inside one; throws "PATH_TRAVERSAL" otherwise. */
export function assertPathWithinRoots(path: string, roots: readonly string[]): string {
  if (typeof path !== 'string' || path === '' || path.includes('\0')) {
    throw new SecurityError('Access denied: no valid path was given', 'INVALID_PATH');
  }
  if (roots.length === 0) throw new SecurityError('Access denied: no directory is allowed', 'NO_ALLOWED_ROOTS');
  const absolute = resolve(path);
  const inside = roots.some((root) => {
    const way = relative(resolve(root), absolute);
    return way !== '..' && !way.startsWith(`..${sep}`) && !isAbsolute(way);
  });
  if (!inside) throw new SecurityError('Access denied: path is outside allowed directories', 'PATH_TRAVERSAL');
  return absolute;
}

/** Hosts that hand out the credentials of a machine in a data centre. */
const blockedHosts = ['169.254.169.254', 'fd00:ec2::254', 'metadata.google.internal', 'metadata'];

/**
 * The parsed URL when its scheme and host are allowed; throws a `SecurityError` otherwise. `allowLocalhost` lets this
 * computer and private networks pass.
 */
export function validateUrl(url: string, { allowLocalhost = false } = {}): URL {
  const parsed = parseUrl(url);
  if (!isWeb(parsed)) throw new SecurityError('URLs must begin with http or https', 'INVALID_SCHEME');
  const host = hostOf(parsed);
  if (host === '') throw new SecurityError('The URL names no host', 'INVALID_URL');
  if (blockedHosts.includes(host)) {
    throw new SecurityError('This host is not allowed', 'BLOCKED_HOST');
  }
  if (allowLocalhost) return parsed;
  if (isLoopbackHost(host)) throw new SecurityError('Localhost URLs are not allowed', 'LOCALHOST_NOT_ALLOWED');
  if (isPrivateAddress(host)) throw new SecurityError('Private addresses are not allowed', 'PRIVATE_ADDRESS');
  return parsed;
}

/** The parsed URL of a service on this computer; throws a `SecurityError` for any other. */
export function assertLocalServiceUrl(url: string, label: string): URL {
  const parsed = parseUrl(url);
  if (!isWeb(parsed)) {
    throw new SecurityError(`The address of ${label} must begin with http or https`, 'INVALID_SCHEME');
  }
  if (parsed.username || parsed.password) {
    throw new SecurityError(`The address of ${label} must not hold a user name or password`, 'CREDENTIALS_IN_URL');
  }
  const host = hostOf(parsed);
  if (!isLoopbackHost(host)) {
    throw new SecurityError(`${label} must run on this computer, but its address names ${host}`, 'NOT_LOCAL');
  }
  return parsed;
}

/** Whether a URL leads to this computer, by any of its names. */
export const isLoopbackUrl = (url: URL): boolean => isWeb(url) && isLoopbackHost(hostOf(url));

const isWeb = ({ protocol }: URL) => protocol === 'http:' || protocol === 'https:';

function parseUrl(url: string): URL {
  if (typeof url !== 'string' || !URL.canParse(url)) throw new SecurityError('This is not a valid URL', 'INVALID_URL');
  return new URL(url);
}

/** The URL parser has turned every spelling of an IPv4 address into the usual one. */
const hostOf = ({ hostname }: URL) => hostname.toLowerCase().replace(/^\[|\]$|\.$/g, '');

function addressList(...ranges: readonly string[]): (host: string) => boolean {
  const list = new BlockList();
  for (const range of ranges) {
    const [address = '', bits] = range.split('/');
    list.addSubnet(address, Number(bits), address.includes(':') ? 'ipv6' : 'ipv4');
  }
  return (host) => isIP(host) > 0 && list.check(host, isIP(host) === 6 ? 'ipv6' : 'ipv4');
}

const isLoopbackAddress = addressList('127.0.0.0/8', '::1/128');
const isLoopbackHost = (host: string) => /(?:^|\.)localhost$/.test(host) || isLoopbackAddress(host);

/** Addresses of this computer, of private networks, and those that no public server has. */
const isPrivateAddress = addressList(
  '0.0.0.0/8',
  '10.0.0.0/8',
  '100.64.0.0/10',
  '127.0.0.0/8',
  '169.254.0.0/16',
  '172.16.0.0/12',
  '192.0.0.0/24',
  '192.168.0.0/16',
  '198.18.0.0/15',
  '224.0.0.0/3',
  '::/127',
  '64:ff9b::/96',
  'fc00::/7',
  'fe80::/10',
  'ff00::/8',
);
