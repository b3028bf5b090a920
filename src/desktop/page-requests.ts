/*
 * Pauses what the page loads and settles each request in one of four ways: refuse it, answer it
 * from the stored parts of long answers, let it go on to the development server, or ask the serve
 * handler. The order of the tests matters, since each relies on the ones before it having let the
 * request through.
 */
import type { Protocol } from 'devtools-protocol';
import type { AnswerParts } from './answer-parts';
import type { Session } from './browser-pipe';
import type { Shell } from './shell';

interface PageRequestOptions {
  /** Where the window's own pages are. */
  readonly origin: string;
  readonly mainFrame: string;
  readonly serve: Parameters<Shell['serve']>[0];
  readonly answerParts: AnswerParts;
  readonly leave: (url: string) => void;
}

/** Answers everything that the window loads. Nothing of it reaches the network, save a development server on this computer. */
export async function answerPageRequests(session: Session, options: PageRequestOptions): Promise<void> {
  const { origin, mainFrame, serve, answerParts, leave } = options;
  const isDevelopment = new URL(origin).protocol === 'http:';

  const respond = async ({ requestId, request, resourceType, frameId }: Protocol.Fetch.RequestPausedEvent) => {
    const url = new URL(request.url);
    const isOwn = url.origin === origin;
    const isDocument = resourceType === 'Document';
    // Only the main frame may load a document, and only from the window's own origin. A link
    // elsewhere in the main frame goes to leave and is then aborted, so the current page stays. In
    // a subframe even an own page is aborted, without leave being called.
    if (isDocument && !(isOwn && frameId === mainFrame)) {
      if (frameId === mainFrame) leave(request.url);
      return session.call('Fetch.failRequest', { requestId, errorReason: 'Aborted' });
    }
    // Must come before the development server's turn, which would otherwise be asked for a path
    // that only answerParts knows.
    const part = isOwn && !isDocument && answerParts.get(url.pathname);
    if (part) return fulfil(requestId, new Response(part));
    if (isOwn && isDevelopment) return session.call('Fetch.continueRequest', { requestId });

    const headers = new Headers(request.headers);
    headers.delete('range'); // the browser takes a part for the whole
    // Each entry is base64 with its own padding, so it is decoded before joining: "YWI=" and
    // "Yw==" give "ab" and "c", together "abc". A request without entries keeps an undefined body.
    const body = request.postDataEntries?.map(({ bytes }) => Buffer.from(bytes ?? '', 'base64'));
    // A handler that rejects becomes an error response, so the paused request fails instead of
    // hanging.
    const response = await serve({
      url: request.url,
      method: request.method,
      headers,
      mainDocument: isDocument,
      body: body && Buffer.concat(body),
    }).catch(() => Response.error());
    return fulfil(requestId, response);
  };

  const fulfil = async (requestId: string, response: Response) => {
    // An error response has status 0, which can't be sent as a response code.
    if (response.type === 'error') return session.call('Fetch.failRequest', { requestId, errorReason: 'Failed' });
    return session.call('Fetch.fulfillRequest', {
      requestId,
      responseCode: response.status,
      responseHeaders: [...response.headers].map(([name, value]) => ({ name, value })),
      body: Buffer.from(await response.arrayBuffer()).toString('base64'),
    });
  };

  // The page may drop a request while it is being answered.
  session.on('Fetch.requestPaused', (event) => void respond(event).catch(() => {}));
  session.on('Fetch.authRequired', ({ requestId }) => {
    const authChallengeResponse = { response: 'CancelAuth' } as const;
    session.call('Fetch.continueWithAuth', { requestId, authChallengeResponse }).catch(() => {});
  });
  // Enabled last, so both listeners are in place before the first request is paused.
  await session.call('Fetch.enable', { patterns: [{ urlPattern: '*' }], handleAuthRequests: true });
}
