import type { Session } from './browser-pipe';
import type { Relay } from './page/relay';

/** The world of the page's relay, and the functions that the relay finds there to speak to this process. */
export const relayWorld = 'quorvan-relay';

/** What a page may do only right after a click of its user; here the main process asks for it. */
const needClick: readonly (keyof Relay)[] = ['pickFiles', 'copy'];

/** Calls the relay of whatever page the window shows. */
export class RelayCalls {
  readonly #page: Session;
  #context: string | undefined;

  constructor(page: Session, frame: string) {
    this.#page = page;
    page.on('Runtime.executionContextCreated', ({ context }) => {
      if (context.name === relayWorld && context.auxData?.frameId === frame) this.#context = context.uniqueId;
    });
    page.on('Runtime.executionContextsCleared', () => (this.#context = undefined));
  }

  async call<F extends keyof Relay>(name: F, ...args: Parameters<Relay[F]>): Promise<Awaited<ReturnType<Relay[F]>>> {
    return (await this.#evaluate(name, args, true)).value;
  }

  /** The native paths of the files that a function of the relay answers, "" for a file without one. */
  async pathsFrom<F extends 'heldFiles' | 'pickFiles'>(name: F, ...args: Parameters<Relay[F]>): Promise<string[]> {
    const { objectId = '' } = await this.#evaluate(name, args, false);
    const { result: items } = await this.#page.call('Runtime.getProperties', { objectId, ownProperties: true });
    const files = items.filter((item) => /^\d+$/.test(item.name)).map((item) => item.value!.objectId!);
    const pathOf = (file: string) =>
      this.#page.call('DOM.getFileInfo', { objectId: file }).then(
        ({ path }) => path,
        () => '', // made by a page, not by the user
      );
    return Promise.all(files.map(pathOf));
  }

  async #evaluate(name: keyof Relay, args: readonly unknown[], returnByValue: boolean) {
    if (!this.#context) throw new Error('The window shows no page');
    const { result, exceptionDetails } = await this.#page.call('Runtime.evaluate', {
      expression: `relay.${name}(${args.map((arg) => JSON.stringify(arg)).join()})`,
      uniqueContextId: this.#context,
      returnByValue,
      awaitPromise: true,
      userGesture: needClick.includes(name),
    });
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result;
  }
}
