/*
 * Runs the bridge on a fake transport that writes down what reaches it, so that the tests see
 * which channel and payload a call of the window turns into. Its requests resolve to undefined, as
 * only the sending counts here.
 */
import { describe, expect, it } from 'vitest';
import { type BridgeTransport, createBridge, fileKey } from './channels';

function recorder() {
  const sent: unknown[] = [];
  const transport: BridgeTransport = {
    request: async (channel, args) => void sent.push([channel, ...args]),
    send: (channel, payload) => void sent.push([channel, payload]),
    subscribe: (channel) => {
      sent.push(['on', channel]);
      return () => sent.push(['off', channel]);
    },
    // The pasted item has no file on disk, and the bridge has to pass its empty path on.
    droppedFiles: () => [
      { key: fileKey('a.pdf', 3, 7), path: '/home/ana/a.pdf' },
      { key: fileKey('pasted.png', 1, 2), path: '' },
    ],
  };
  return { sent, bridge: createBridge(transport) };
}

describe('the bridge', () => {
  it('forwards each kind of member on its channel', async () => {
    const { bridge, sent } = recorder();
    await bridge.project.get('p1');
    await bridge.apiKeyTest.testOpenRouter();
    await bridge.review.detect('p1', { mode: 'legal' });
    await bridge.review.confirmOcrQuality('p1', []);
    bridge.dialog.respondConfirm('r9', false);
    // The second pair of brackets calls the returned function, which ends the subscription at
    // once.
    bridge.project.onOCRProgress(() => {})();
    // The strict comparison also fails on a key that is present but undefined.
    expect(sent).toStrictEqual([
      ['project:get', 'p1'],
      ['apikey:testOpenRouter'],
      ['review:detect', { projectId: 'p1', mode: 'legal' }],
      ['review:confirmOcrQuality', { projectId: 'p1', pages: [] }],
      ['dialog:confirmResponse:r9', false],
      ['on', 'project:ocrProgress'],
      ['off', 'project:ocrProgress'],
    ]);
  });

  it('knows the native paths of the last drop', () => {
    const { bridge } = recorder();
    expect(bridge.getPathForFile('a.pdf', 3, 7)).toBe('/home/ana/a.pdf');
    expect(bridge.getPathForFile('a.pdf', 4, 7)).toBe('');
    expect(bridge.getLastDropPaths()).toEqual(['/home/ana/a.pdf', '']);
  });
});
