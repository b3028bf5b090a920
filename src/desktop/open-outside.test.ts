/*
 * Checks that `openUrl` rejects an overlong address on Windows before it starts any program.
 */
import { expect, it, vi } from 'vitest';
import { openUrl } from './open-outside';

it('refuses an address that Windows would drop without a word', async () => {
  vi.spyOn(process, 'platform', 'get').mockReturnValue('win32');
  // The 24 characters in front and 2060 letters make 2084, just over the limit of 2080.
  await expect(openUrl(`https://chat.example/?q=${'a'.repeat(2060)}`)).rejects.toThrow('this long');
  vi.restoreAllMocks();
});
