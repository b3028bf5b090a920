import { createRoot } from 'react-dom/client';
import './shell/language/i18n';
import './styles.css';

const root = createRoot(document.getElementById('root')!);
root.render(<h1>Quorvan</h1>);

// A plain browser has no main process: while developing, it gets an invented one.
if (import.meta.env.DEV && !window.quorvan) {
  const { fakeFromAddress } = await import('./fake/fake-from-address');
  Object.assign(window, { quorvan: fakeFromAddress(location.search).bridge });
  const { Gallery } = await import('./fake/gallery');
  if (location.search.includes('gallery')) root.render(<Gallery />);
}
