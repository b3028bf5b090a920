import { parseRecord } from '../../shared/is-record';
import { logEvent } from '../../shared/logging/log-event';

/** The records of an answer that comes line by line, wherever the network cuts it. What is no record is passed over. */
export async function* readRecords(body: AsyncIterable<Uint8Array>): AsyncGenerator<Record<string, unknown>> {
  let unreadable = 0;
  for await (const line of readLines(body)) {
    const record = parseRecord(line);
    if (record) yield record;
    else if (line.trim()) logEvent('ollama.stream.parseFailure', { n: ++unreadable, length: line.length });
  }
  if (unreadable > 10) logEvent('ollama.stream.parseFailures', { count: unreadable });
}

async function* readLines(body: AsyncIterable<Uint8Array>): AsyncGenerator<string> {
  const decoder = new TextDecoder();
  let unfinished = '';
  for await (const chunk of body) {
    const lines = (unfinished + decoder.decode(chunk, { stream: true })).split('\n');
    unfinished = lines.pop()!;
    yield* lines;
  }
  yield unfinished + decoder.decode();
}
