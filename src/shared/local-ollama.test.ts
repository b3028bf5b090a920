import { expect, it } from 'vitest';
import { isLocalOllamaUrl } from './local-ollama';

it.each([
  ['', true],
  ['http://localhost:11434', true],
  ['http://LOCALHOST./', true],
  ['https://127.8.9.1', true],
  ['http://[::1]:11434', true],
  ['http://[::ffff:127.0.0.1]', true],
  ['http://[::ffff:10.0.0.1]', false],
  ['http://127.0.0.1.example.org', false],
  ['http://localhost.example.org', false],
  ['http://192.168.0.7:11434', false],
  ['ftp://127.0.0.1', false],
  ['127.0.0.1', false],
])('%s is local: %s', (url, local) => {
  expect(isLocalOllamaUrl(url)).toBe(local);
});
