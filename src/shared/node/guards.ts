import { lookup } from 'node:dns/promises';
import { BlockList, isIP } from 'node:net';
import { isAbsolute, relative, resolve, sep } from 'node:path';
import { isLocalHostname } from '../is-local-hostname';
import { outsideAllowedFolders } from '../refused-path';
import { realPathOf } from './real-path';

/** Something from outside that is refused. The window sees the message. */
export class SecurityError extends Error {
  override readonly name = 'SecurityError';
  readonly code: string;

  constructor(message: string, code: string) {
    super(message);
    this.code = code;
  }
}

/**
 * The absolute path when it leads to one of the roots or into one; throws "PATH_TRAVERSAL" otherwise. Roots are real
 * paths. One that begins with "!" is closed, whatever holds it, but for the roots inside it.
 */
export function assertPathWithinRoots(path: string, roots: readonly string[]): string {
  if (typeof path !== 'string' || path === '' || path.includes('\0')) {
    throw new SecurityError('Access denied: no valid path was given', 'INVALID_PATH');
  }
  if (roots.length === 0) throw new SecurityError('Access denied: no directory is allowed', 'NO_ALLOWED_ROOTS');
  const real = realPathOf(path);
  const [innermost = '!'] = roots
    .filter((root) => isWithin(root.replace(/^!/, ''), real))
    .sort((a, b) => b.length - a.length);
  if (innermost.startsWith('!')) {
    throw new SecurityError(`Access denied: ${outsideAllowedFolders}`, 'PATH_TRAVERSAL');
  }
  return resolve(path);
}

/** Whether a path is the folder itself or lies in it, by their names alone. */
export function isWithin(folder: string, path: string): boolean {
  const way = relative(resolve(folder), path);
  return way !== '..' && !way.startsWith(`..${sep}`) && !isAbsolute(way);
}

interface UrlRules {
  /** Lets this computer and private networks pass. */
  readonly allowLocalhost?: boolean;
  readonly allowedSchemes?: readonly string[];
  readonly blockedHosts?: readonly string[];
}

/** Hosts that hand out the credentials of a machine in a data centre. */
const alwaysBlocked = ['169.254.169.254', 'fd00:ec2::254', 'metadata.google.internal', 'metadata'];

/** The parsed URL when the rules allow its scheme and host; throws a `SecurityError` otherwise. Asks no name server. */
export function validateUrl(
  url: string,
  { allowLocalhost = false, allowedSchemes = ['http', 'https'], blockedHosts = [] }: UrlRules = {},
): URL {
  const parsed = parseUrl(url);
  if (!allowedSchemes.includes(parsed.protocol.slice(0, -1))) {
    throw new SecurityError(`URLs must begin with ${allowedSchemes.join(' or ')}`, 'INVALID_SCHEME');
  }
  const host = hostOf(parsed);
  if (host === '') throw new SecurityError('The URL names no host', 'INVALID_URL');
  if ([...alwaysBlocked, ...blockedHosts].includes(host)) {
    throw new SecurityError('This host is not allowed', 'BLOCKED_HOST');
  }
  if (allowLocalhost) return parsed;
  if (isLocalHostname(host) || host.endsWith('.localhost')) {
    throw new SecurityError('Localhost URLs are not allowed', 'LOCALHOST_NOT_ALLOWED');
  }
  if (isPrivateAddress(host)) throw new SecurityError('Private addresses are not allowed', 'PRIVATE_ADDRESS');
  return parsed;
}

/** As `validateUrl`, and no address that the host's name stands for may be private. */
export async function validateUrlWithDns(url: string, rules: UrlRules = {}): Promise<URL> {
  const parsed = validateUrl(url, rules);
  const host = hostOf(parsed);
  if (rules.allowLocalhost && isLocalHostname(host)) return parsed;
  const addresses = await lookup(host, { all: true }).catch(() => {
    throw new SecurityError('The host of the URL can not be found', 'HOST_NOT_FOUND');
  });
  const hidden = addresses.find(({ address }) => isPrivateAddress(address));
  if (hidden) throw new SecurityError(`DNS resolves to private IP: ${hidden.address}`, 'DNS_PRIVATE_IP');
  return parsed;
}

/** The parsed URL of a service on this computer; throws a `SecurityError` for any other. */
export function assertLocalServiceUrl(url: string, label: string): URL {
  const parsed = parseUrl(url);
  if (!['http:', 'https:'].includes(parsed.protocol)) {
    throw new SecurityError(`The address of ${label} must begin with http or https`, 'INVALID_SCHEME');
  }
  if (parsed.username || parsed.password) {
    throw new SecurityError(`The address of ${label} must not hold a user name or password`, 'CREDENTIALS_IN_URL');
  }
  const host = hostOf(parsed);
  if (!isLocalHostname(host)) {
    throw new SecurityError(`${label} must run on this computer, but its address names ${host}`, 'NOT_LOCAL');
  }
  return parsed;
}

function parseUrl(url: string): URL {
  if (typeof url !== 'string' || !URL.canParse(url)) throw new SecurityError('This is not a valid URL', 'INVALID_URL');
  return new URL(url);
}

/** The URL parser has turned every spelling of an IPv4 address into the usual one. */
const hostOf = ({ hostname }: URL) => hostname.toLowerCase().replace(/^\[|\]$|\.$/g, '');

/** Addresses of this computer, of private networks, and those that no public server has. */
const privateRanges = [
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
];
const privateAddresses = new BlockList();
for (const range of privateRanges) {
  const [address = '', bits] = range.split('/');
  privateAddresses.addSubnet(address, Number(bits), address.includes(':') ? 'ipv6' : 'ipv4');
}

const isPrivateAddress = (host: string): boolean =>
  isIP(host) > 0 && privateAddresses.check(host, isIP(host) === 6 ? 'ipv6' : 'ipv4');
