import type { Bridge } from '../shared/channels';

declare global {
  interface Window {
    /** All that the window can reach of the main process. */
    readonly quorvan: Bridge;
  }
}
