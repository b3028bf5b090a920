import type { UpdateOffer } from './update-feed';
import type { UpdateArtifact } from './update-manifest';

interface UpdateHooks {
  /** Resolves with the signed file that an offer stands for. */
  authorize(offer: UpdateOffer): Promise<UpdateArtifact>;
  /** Resolves with the path of the file once it is there. */
  download(artifact: UpdateArtifact): Promise<string>;
  verifyFile(path: string, artifact: UpdateArtifact): Promise<void>;
  available(offer: UpdateOffer): void;
  downloaded(offer: UpdateOffer): void;
  /** The download failed. */
  error(error: unknown): void;
}

/**
 * Stands between what a feed offers and what is installed: a file is downloaded only when the publisher signed for it,
 * and can be installed only when it arrived whole. Another offer, or a failure, makes what came before worthless.
 */
export class VerifiedUpdateGate {
  readonly #hooks: UpdateHooks;
  /** Raised with each offer and each failure: work of an earlier one ends without effect. */
  #generation = 0;
  #offer: UpdateOffer | null = null;
  #artifact: UpdateArtifact | null = null;
  #isReady = false;
  #authorizing: Promise<void> = Promise.resolve();
  #downloading: Promise<void> = Promise.resolve();

  constructor(hooks: UpdateHooks) {
    this.#hooks = hooks;
  }

  get canInstall(): boolean {
    return this.#isReady;
  }

  /** Whether the publisher signed for the offer of this version. */
  authenticates(version: string): boolean {
    return this.#artifact !== null && this.#offer?.version === version;
  }

  /** Resolves when the publisher signed for the offer, and goes on with its download. The same offer changes nothing. */
  handleAvailable(offer: UpdateOffer): Promise<void> {
    if (JSON.stringify(offer) !== JSON.stringify(this.#offer)) {
      const generation = this.#begin(offer);
      this.#authorizing = this.#authorize(offer, generation);
    }
    return this.#authorizing;
  }

  async #authorize(offer: UpdateOffer, generation: number): Promise<void> {
    try {
      const artifact = await this.#hooks.authorize(offer);
      if (generation !== this.#generation) return;
      this.#artifact = artifact;
      this.#hooks.available(offer);
      this.#downloading = this.#download(offer, artifact, generation, this.#downloading);
    } catch (error) {
      if (generation === this.#generation) this.#begin(null);
      throw error;
    }
  }

  async #download(offer: UpdateOffer, artifact: UpdateArtifact, generation: number, earlier: Promise<void>) {
    await earlier; // it writes the same file
    try {
      if (generation !== this.#generation) return;
      await this.#hooks.verifyFile(await this.#hooks.download(artifact), artifact);
      if (generation !== this.#generation) return;
      this.#isReady = true;
      this.#hooks.downloaded(offer);
    } catch (error) {
      if (generation !== this.#generation) return;
      this.#begin(null);
      this.#hooks.error(error);
    }
  }

  #begin(offer: UpdateOffer | null): number {
    this.#offer = offer;
    this.#artifact = null;
    this.#isReady = false;
    return ++this.#generation;
  }
}
