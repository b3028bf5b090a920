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
  const absolute = resolve(path);
  const inside = roots.some((root) => {
    const way = relative(resolve(root), absolute);
    return way !== '..' && !way.startsWith(`..${sep}`) && !isAbsolute(way);
  });
  if (!inside) throw new SecurityError('Access denied: path is outside allowed directories', 'PATH_TRAVERSAL');
  return absolute;
}
