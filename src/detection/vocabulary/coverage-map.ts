/** Which signs of a text are taken: by a redaction, or by an earlier find. */
export class CoverageMap {
  readonly #flags: Uint8Array;

  constructor(length: number) {
    this.#flags = new Uint8Array(length);
  }

  mark(start: number, end: number): void {
    this.#flags.fill(1, Math.max(0, start), Math.max(0, end));
  }

  /** True when any sign of the stretch is taken. */
  covered(start: number, end: number): boolean {
    for (let at = Math.max(0, start); at < end; at++) if (this.#flags[at]) return true;
    return false;
  }
}
