import { join } from 'node:path';
import { distFile } from '../desktop/folders';
import type { PageRequest } from '../desktop/shell';
import { windowOrigin } from '../desktop/window-origin';
import { assertPathWithinRoots } from '../shared/node/guards';
import { realPathOf } from '../shared/node/real-path';
import { fileResponse } from './file-response';
import { handleMediaProtocolRequest } from './media-requests';

interface WindowRequestOptions {
  getAllowedRoots(): readonly string[];
  /** Where the window sends its crash reports, when the build names a place. */
  readonly crashReportOrigin?: string;
  hasConsent(): boolean;
}

const pages = realPathOf(distFile('window'));

/**
 * Answers everything that the window loads: its own pages, media of allowed folders, and, with the user's consent, its
 * crash reports, which go on to their server. Nothing else exists for it.
 */
export function windowRequests(options: WindowRequestOptions): (request: PageRequest) => Promise<Response> {
  const { getAllowedRoots, crashReportOrigin, hasConsent } = options;
  const pageHeaders = {
    'Content-Security-Policy': buildContentSecurityPolicy(crashReportOrigin),
    'Permissions-Policy': 'camera=(), geolocation=(), microphone=(self), autoplay=(), payment=(), usb=(), bluetooth=()',
  };
  return async (request) => {
    const { origin, protocol, pathname } = new URL(request.url);
    if (protocol === 'quorvan-media:') return handleMediaProtocolRequest(request, getAllowedRoots);
    if (origin === windowOrigin) {
      if (request.mainDocument) return fileResponse(join(pages, 'index.html'), { headers: pageHeaders });
      return fileResponse(assertPathWithinRoots(join(pages, decodeURIComponent(pathname)), [pages]));
    }
    if (origin === crashReportOrigin && hasConsent()) {
      const { url, method, body } = request;
      return fetch(url, { method, body: body as Uint8Array<ArrayBuffer> | undefined });
    }
    return Response.error();
  };
}

/** What the window's pages may load and where they may connect to. */
const buildContentSecurityPolicy = (crashReportOrigin?: string): string =>
  [
    "default-src 'self'",
    "script-src 'self'",
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob: quorvan-media:",
    "media-src 'self' blob: quorvan-media:",
    "font-src 'self' data:",
    ["connect-src 'self' https://*.posthog.com http://127.0.0.1:*", crashReportOrigin].filter(Boolean).join(' '),
    "object-src 'none'",
  ].join('; ');
