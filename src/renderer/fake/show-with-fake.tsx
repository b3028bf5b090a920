import type { Root } from 'react-dom/client';
import { fakeFromAddress } from './fake-from-address';
import { Gallery } from './gallery';

/** Gives the window an invented main process; "?gallery" shows the shared parts in place of the application. */
export function showWithFake(root: Root, startApplication: () => void): void {
  const { bridge, emit } = fakeFromAddress(location.search);
  Object.assign(window, { quorvan: bridge, emit });
  if (new URLSearchParams(location.search).has('gallery')) root.render(<Gallery />);
  else startApplication();
}
