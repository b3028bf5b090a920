import { randomUUID } from 'node:crypto';

const partLength = 4_000_000;

/** Long answers on their way to the page, which fetches them in parts: that is faster, and short ones can pass. */
export class AnswerParts {
  readonly #parts = new Map<string, Uint8Array<ArrayBuffer>>();

  /** Answers the addresses of the parts, in order. */
  add(text: string): string[] {
    const bytes = new TextEncoder().encode(text);
    const addresses: string[] = [];
    for (let at = 0; at < bytes.length; at += partLength) {
      const address = `/.answers/${randomUUID()}`;
      this.#parts.set(address, bytes.subarray(at, at + partLength));
      addresses.push(address);
    }
    return addresses;
  }

  get(address: string): Uint8Array<ArrayBuffer> | undefined {
    return this.#parts.get(address);
  }

  remove(addresses: readonly string[]): void {
    for (const address of addresses) this.#parts.delete(address);
  }
}
