import type { Outcome } from '../../shared/app';

/** Null when a call to the main process worked, else the reason. A call fails by throwing or by answering so. */
export const failureOf = (call: Promise<unknown>): Promise<unknown> =>
  call.then(
    (answer) => {
      const { success, error = '' } = (answer ?? {}) as Partial<Outcome>;
      return success === false ? error : null;
    },
    (reason) => reason,
  );
