import type { Theme } from '../shared/app';
import { t } from './texts';

const plain = (text: string) => text.replace(/[&<]/g, (char) => `&#${char.charCodeAt(0)};`);
const address = (html: string) => `data:text/html;charset=utf-8,${encodeURIComponent(html)}`;

/** What the window shows until its first page has come. */
export const startPage = (title: string, background: string, theme: Theme): string =>
  address(
    `<title>${plain(title)}</title>
<body style="color-scheme: ${theme === 'system' ? 'light dark' : theme}; background: ${background}">`,
  );

/** What the window shows when Quorvan can't go on. Its button leads nowhere, and the window closes for it. */
export const fatalPage = (text: string): string =>
  address(
    `<title>Quorvan</title>
<style>
  html { color-scheme: light dark; font: 17px/1.6 system-ui, sans-serif; }
  body { display: grid; align-content: center; max-width: 36rem; min-height: 90vh; margin: auto; padding: 0 2rem; }
  h1, p { unicode-bidi: plaintext; }
  p { white-space: pre-wrap; overflow-wrap: anywhere; }
  button { padding: 0.4rem 1.2rem; font: inherit; }
</style>
<h1>${plain(t('failure.start'))}</h1><p role="alert">${plain(text)}</p>
<form action="https://close.invalid/"><button autofocus>${plain(t('common.close'))}</button></form>`,
  );
