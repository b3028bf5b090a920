import { expect, it } from 'vitest';
import { residualThread } from './ask-residual-thread';

it('scans in a thread that leaves the patterns of the main process as they were', async () => {
  const pattern = /a(b+)c/;
  pattern.test('a');
  const request = { projectId: 'p', sections: ['Write to jan@example.com.'], spans: [], language: 'en', mode: null };
  const { result } = await residualThread()(request);
  expect(result.candidates).toMatchObject([{ text: 'jan@example.com' }]);
  // V8's flags hold for the whole process: after a change, a pattern that was used before would end it here.
  expect('abbc'.replace(pattern, () => '')).toBe('');
});
