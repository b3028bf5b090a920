/*
 * Checks the limit on two channels of a fake shell, one with a refusal of its own and one that
 * fails by default.
 */
import { expect, it } from 'vitest';
import { handleLimited } from './handle-limited';
import { fakeShell } from './testing/fake-shell';

it('lets as many requests through as the limit says, and refuses the next as its channel does', async () => {
  const { shell, call } = fakeShell();
  handleLimited(shell, 'app:getVersion', { limit: 'apiKeyTest' }, () => '1');
  handleLimited(shell, 'app:getPlatform', { limit: 'apiKeyTest', refuse: () => 'refused' }, () => 'linux');
  // Both channels name the same limit but are counted apart: five rounds let ten requests through,
  // and the sixth on each is refused.
  for (let request = 0; request < 5; request++) {
    expect([await call('app:getVersion'), await call('app:getPlatform')]).toEqual(['1', 'linux']);
  }
  await expect(call('app:getVersion')).rejects.toThrow('Rate limit exceeded');
  expect(await call('app:getPlatform')).toBe('refused');
});
