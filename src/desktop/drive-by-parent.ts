import type { BrowserPipe, Message } from './browser-pipe';

/*
 * Tests drive the window as a person does. The test started this process and holds a channel to it that nobody else
 * has: over it go messages of the debugging protocol, and the answers to dialogs.
 */
type DriverMessage = { readonly protocol: Message } | { readonly dialog: readonly string[] | null };

export const isDriven = process.env.QUORVAN_DRIVEN === '1' && process.send !== undefined;

const answers: (readonly string[] | null)[] = [];
const askers: ((answer: readonly string[] | null) => void)[] = [];

/** What the test answers to the next dialog: the paths that a person would pick, or null. */
export const drivenAnswer = (): Promise<readonly string[] | null> =>
  new Promise((resolve) => {
    askers.push(resolve);
    settle();
  });

function settle() {
  while (askers.length && answers.length) askers.shift()!(answers.shift()!);
}

/** Hands the test a conversation of its own with the browser. */
export async function driveByParent(pipe: BrowserPipe): Promise<void> {
  const { sessionId: root } = await pipe.session().call('Target.attachToBrowserTarget');
  const tell = (protocol: Message) => process.send!({ protocol } satisfies DriverMessage);
  const theirs = new Set([root]);
  pipe.onEvent = ({ method, params, sessionId }) => {
    if (!sessionId || !theirs.has(sessionId)) return;
    if (method === 'Target.attachedToTarget') theirs.add((params as { sessionId: string }).sessionId);
    tell({ method, params, sessionId: sessionId === root ? undefined : sessionId });
  };
  process.removeAllListeners('message'); // of a browser that was killed
  process.on('message', (message: DriverMessage) => {
    if ('dialog' in message) {
      answers.push(message.dialog);
      return settle();
    }
    const { id, method, params, sessionId } = message.protocol;
    pipe
      .session(sessionId ?? root)
      .call(method as never, params as never)
      .then(
        (result) => tell({ id, result, sessionId }),
        (error) => tell({ id, error: { message: error.message }, sessionId }),
      );
  });
  process.on('disconnect', () => process.exit()); // the test has ended, however it did
  process.send!('driven');
}
