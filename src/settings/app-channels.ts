import { handleLimited } from '../desktop/handle-limited';
import type { Shell } from '../desktop/shell';

/** Answers what the application is, and opens links in the user's browser. */
export function registerAppHandlers(shell: Shell): void {
  shell.handle('app:getVersion', () => shell.app.version);
  shell.handle('app:getPlatform', () => process.platform);

  // A page may say a word of a document in an address: without the user it opens none.
  handleLimited(shell, 'shell:openExternal', { limit: 'readOperation' }, async (window, url) => {
    if (typeof url !== 'string' || !/^https?:\/\//.test(url) || !URL.canParse(url)) throw new Error('Invalid URL');
    const { username, password } = new URL(url);
    if (username || password) throw new Error('Invalid URL');
    if (!window.takeClick()) throw new Error('An address opens only after a click');
    await shell.openUrl(url);
    return true as const;
  });
}
