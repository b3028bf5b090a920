import type { Root } from 'react-dom/client';
import { fakeFromAddress } from './fake-from-address';
import { Gallery } from './gallery';

/** Gives the window an invented main process; "?gallery" shows the shared parts in place of the application. */
export function showWithFake(root: Root, startApplication: () => void): void {
  const { bridge, emit, drop } = fakeFromAddress(location.search);
  const given = (event: Event) => {
    const files = (event as DragEvent).dataTransfer?.files ?? (event.target as HTMLInputElement).files;
    if (files) drop(...[...files].map(({ name }) => `/home/ana/Documents/${name}`));
  };
  window.addEventListener('drop', given, true);
  window.addEventListener('change', given, true);
  Object.assign(window, { quorvan: bridge, emit });
  if (new URLSearchParams(location.search).has('gallery')) root.render(<Gallery />);
  else startApplication();
}
