/*
 * Changes the event it is given: single texts go through a text function, larger structures
 * through limitEventValue with the same scrubber. File names in frames are the exception, as they
 * are masked as paths whichever scrubber the caller passes.
 */
import type { ErrorEvent } from '@sentry/node';
import { limitEventValue } from './limit-event-value';

/**
 * A lone slash counts only with no letter, digit, underscore or slash before it and a letter,
 * digit, dot or underscore after it, so "3/4" stays. Spaces are part of the match, because file
 * names may hold them.
 */
const path = /(?:file:\/\/|\\\\|(?<![\p{L}\p{N}])[a-z]:[\\/]|(?<![\p{L}\p{N}_/])\/(?=[\p{L}\p{N}._]))[^"'`\r\n]*/giu;

/** Replaces every path by "<path>", up to the next quote or line break. */
export const maskPaths = (text: string): string => text.replace(path, '<path>');

type Fields = Record<string, unknown>;

/** Takes out of a crash report, in place, what could hold a word, a path or a name of the user. */
export function scrubCrashEvent<E extends Partial<ErrorEvent>>(
  event: E,
  scrub: (text: string) => string = maskPaths,
): E {
  const limit = (target: object | undefined, ...names: readonly string[]) => {
    const fields = target as Fields | undefined;
    for (const name of names) {
      if (fields?.[name] !== undefined) fields[name] = limitEventValue(fields[name], scrub);
    }
  };
  const clean = (target: object, name: string, how: (text: string) => string) => {
    const fields = target as Fields;
    if (typeof fields[name] === 'string') fields[name] = how(fields[name]);
  };

  clean(event, 'message', scrub);
  for (const exception of event.exception?.values ?? []) {
    clean(exception, 'value', scrub);
    limit(exception, 'mechanism');
    for (const frame of exception.stacktrace?.frames ?? []) {
      limit(frame, 'vars', 'pre_context', 'post_context');
      clean(frame, 'context_line', scrub);
      for (const name of ['filename', 'abs_path', 'module']) {
        clean(frame, name, (text) => (text.startsWith('app://') ? text : maskPaths(text)));
      }
    }
  }
  for (const breadcrumb of event.breadcrumbs ?? []) {
    clean(breadcrumb, 'message', scrub);
    limit(breadcrumb, 'data');
  }
  limit(event, 'tags', 'extra', 'logentry', 'contexts', 'threads', 'transaction', 'fingerprint');
  if (event.request) {
    limit(event.request, ...Object.keys(event.request).filter((name) => name !== 'url'));
    // Paths are masked before the scrubber runs, so this holds for a scrubber that knows nothing
    // of paths too.
    clean(event.request, 'url', (url) => scrub(maskPaths(url)));
  }
  return event;
}
