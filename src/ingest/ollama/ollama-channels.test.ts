/*
 * Calls the `ollama:` channels by name through a test ingest and checks what they answer, store
 * and report while a fake Ollama server stands behind them. A fresh server starts before each test
 * and its address goes into the shared settings, from which the handlers read it at every call. A
 * test shapes the server through `models`, `answers` and `chunkSize`, then compares the channel's
 * answer, the progress that was sent or the settings. The table of recommendations calls
 * `recommendModel` directly; the test after it goes through the channel again.
 */
import { chmodSync } from 'node:fs';
import { delimiter } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { GpuInfo } from '../../shared/ollama';
import { type FakeOllama, startFakeOllama, visionModel } from '../../shared/testing/fake-ollama';
import { openTestIngest } from '../testing/test-ingest';
import { recommendModel } from './recommend-model';

const ingest = openTestIngest();
const { call, settings, told } = ingest;
let ollama: FakeOllama;
beforeEach(async () => {
  ingest.forget();
  ollama = await startFakeOllama();
  settings['ollama.baseUrl'] = ollama.baseUrl;
  settings['ollama.model'] = 'qwen3-vl:8b';
});
afterEach(() => ollama.kill());

it('tells which models can read pages, and which of them is chosen', async () => {
  ollama.models = { 'llama3:8b': { capabilities: ['completion'] }, 'moondream:latest': visionModel };
  // The configured "qwen3-vl:8b" is not among these models, so the selection comes back empty
  // although the setting still holds it.
  const models = [{ name: 'moondream:latest', ocrProfile: 'general' }];
  expect(await call('ollama:checkStatus')).toEqual({
    success: true,
    running: true,
    localOnly: true,
    models,
    selectedModel: '',
    version: '0.12.0',
  });
  // The name without a tag matches "moondream:latest", and the answer repeats the setting as it is
  // written, not the server's name.
  settings['ollama.model'] = 'moondream';
  ollama.answers['/api/status'] = (response) => ollama.send(response, [{ cloud: { disabled: false } }]);
  expect(await call('ollama:checkStatus')).toMatchObject({ selectedModel: 'moondream', localOnly: false });
  expect(await call('ollama:listModels')).toMatchObject({ models: [{ name: 'llama3:8b' }, {}] });

  // With no list to check against, the selection is passed back as it is. A dead server is a
  // normal status but a failure for the list, which still holds an empty array.
  await ollama.kill();
  expect(await call('ollama:checkStatus')).toMatchObject({ success: true, running: false, selectedModel: 'moondream' });
  expect(await call('ollama:listModels')).toMatchObject({ success: false, models: [] });
});

describe('downloading a model', () => {
  const downloading = { status: 'pulling 6a9f', completed: 1, total: 3 };

  it('shows its progress', async () => {
    ollama.answers['/api/pull'] = (response) =>
      ollama.send(response, [{ status: 'pulling manifest' }, downloading, { status: 'success' }]);
    expect(await call('ollama:pullModel', 'moondream')).toEqual({ success: true });
    // The first record has no total and no word of success, which gives 0. Then 1 of 3 gives 33,
    // and "success" without a total gives 100.
    expect(told('ollama:pullProgress').map(({ percentComplete }) => percentComplete)).toEqual([0, 33, 100]);
  });

  // The curly quotes take three bytes each in UTF-8, so single bytes cut them apart and the
  // message survives only if decoding carries over between chunks. The largest size can bring both
  // records at once.
  it.each([1, 10, 1 << 16])('is no success when an error comes last, %i bytes at once', async (size) => {
    ollama.chunkSize = size;
    ollama.answers['/api/pull'] = (response) =>
      ollama.send(response, [downloading, { error: 'kein Platz für “6a9f”' }]);
    expect(await call('ollama:pullModel', 'moondream')).toEqual({ success: false, error: 'kein Platz für “6a9f”' });
  });

  it('is no success when the server dies, and only offered models are asked for', async () => {
    ollama.answers['/api/pull'] = (response) => {
      response.write(`${JSON.stringify(downloading)}\n`);
      setTimeout(ollama.kill, 10);
    };
    expect(await call('ollama:pullModel', 'glm-ocr')).toMatchObject({
      error: expect.stringMatching(/^OLLAMA_MODEL_NOT_OFFERED/),
    });
    // This has to stand before the next call, which does reach the server. The refused name must
    // not have caused a single request.
    expect(ollama.requests).toEqual([]);
    expect(await call('ollama:pullModel', 'moondream')).toMatchObject({ success: false });
  });
});

describe('settings', () => {
  // The third address begins like a loopback address but is a host name of another domain.
  // "localhost" doesn't parse as a URL and "ftp:" is no web protocol, so both are invalid rather
  // than remote.
  it.each([
    ['http://localhost:11434', { success: true }],
    ['http://192.168.1.20:11434', { success: false, remote: true, error: /^OCR_REMOTE_OLLAMA_REJECTED/ }],
    ['http://127.0.0.1.example.org', { success: false, remote: true, error: /^OCR_REMOTE_OLLAMA_REJECTED/ }],
    ['localhost', { success: false, error: /^OLLAMA_URL_INVALID: Invalid URL/ }],
    ['ftp://localhost', { success: false, error: /^OLLAMA_URL_INVALID: Invalid URL/ }],
  ])('the address %s', async (url, { error, ...expected }: { error?: RegExp; success: boolean; remote?: boolean }) => {
    const answer = await call('ollama:setBaseUrl', url);
    expect(answer).toMatchObject(expected);
    // A row without an error expects the empty string here, so a success that carries a message
    // fails too.
    expect(answer.error ?? '').toMatch(error ?? /^$/);
    expect(settings['ollama.baseUrl'] === url).toBe(expected.success);
  });

  it('take names of models and whole context windows only', async () => {
    // The third name is one character over the limit of 200.
    const names = ['library/llava:7b', 'two words', 'x'.repeat(201), ''];
    const namesTaken = await Promise.all(names.map((name) => call('ollama:setModel', name)));
    expect(namesTaken.map(({ success }) => success)).toEqual([true, false, false, false]);
    // 511 and 1,000,001 lie just outside the range, and the numeric string must not be converted.
    // Only 512 is stored, so the order in which these calls finish doesn't matter to the last
    // check.
    const sizes = [511, 1_000_001, 4096.5, '4096' as never, 512];
    const sizesTaken = await Promise.all(sizes.map((size) => call('ollama:setContextWindow', size)));
    expect(sizesTaken.map(({ success }) => success)).toEqual([false, false, false, false, true]);
    expect(await call('ollama:getContextWindow')).toBe(512);
  });
});

describe('recommending a model', () => {
  const recommend = (gpu: Partial<GpuInfo>) => recommendModel({ detected: true, ...gpu }, null);

  // Most rows come in pairs around a limit. From 12,000 to 11,999 MB the model stays and the
  // window halves, while from 4000 to 3999 MB the model itself changes. A card with 0 MB is not
  // treated like one with 3999: the memory of the system counts there.
  it.each([
    [{ vramMB: 12_000 }, 'gemma4:26b', 4096],
    [{ vramMB: 11_999 }, 'gemma4:26b', 2048],
    [{ vramMB: 8000 }, 'qwen3-vl:8b', 4096],
    [{ vramMB: 7999 }, 'qwen3-vl:8b', 2048],
    [{ vramMB: 4000 }, 'qwen3-vl:2b', 4096],
    [{ vramMB: 3999 }, 'moondream', 4096],
    [{ vramMB: 0, systemRamMB: 32_000 }, 'qwen3-vl:8b', 4096],
    [{ detected: false, systemRamMB: 16_000 }, 'gemma4:e4b', 2048],
    [{ detected: false, systemRamMB: 15_999 }, 'qwen3-vl:2b', 2048],
    [{ detected: false }, 'moondream', 2048],
  ])('for %o', (gpu, model, contextWindow) => {
    expect(recommend(gpu)).toMatchObject({ recommendedModel: model, recommendedContextWindow: contextWindow });
  });

  it('asks the graphics driver and the server', async () => {
    // Two cards are printed, and the first one is expected in the answer.
    ingest.write('nvidia-smi', '#!/bin/sh\necho "Quadro T1000, 8192, 7000, 550.54.14"\necho "Second, 1, 1, 1"\n');
    chmodSync(`${ingest.documents}/nvidia-smi`, 0o755);
    // The folder comes first in the path, so this script is found before a driver tool that is
    // installed on the computer.
    vi.stubEnv('PATH', `${ingest.documents}${delimiter}${process.env.PATH}`);
    ollama.answers['/api/ps'] = (response) =>
      ollama.send(response, [{ models: [{ name: 'llava', size: 2 ** 30, size_vram: 0 }] }]);
    const { gpu, ollamaProcess, recommendation } = await call('ollama:detectGPU');
    expect(gpu).toMatchObject({ detected: true, name: 'Quadro T1000', vramMB: 8192, driverVersion: '550.54.14' });
    expect(ollamaProcess).toMatchObject({ loaded: true, sizeMB: 1024, processor: '100% CPU', cpuFallback: true });
    expect(recommendation.warning).toBe('"llava" is running entirely on CPU — this is very slow.');

    // A line with two of the four fields counts as no card at all, not as one with gaps.
    ingest.write('nvidia-smi', '#!/bin/sh\necho "Quadro T1000, 8192"\n');
    ollama.answers['/api/ps'] = (response) =>
      ollama.send(response, [{ models: [{ name: 'llava', size: 2 ** 30, size_vram: 2 ** 29 }] }]);
    const second = await call('ollama:detectGPU');
    expect(second.gpu.detected).toBe(false);
    expect(second.ollamaProcess?.processor).toBe('50% GPU / 50% CPU');
    expect(second.recommendation.warning).toContain('CPU');
    vi.unstubAllEnvs();
  });
});
