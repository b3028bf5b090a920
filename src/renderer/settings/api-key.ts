import type { Bridge } from '../../shared/channels';
import { Model } from '../model';

interface ApiKeyState {
  readonly isStored: boolean;
  /** What may be shown of the stored key; null when it can't be read. */
  readonly mask: string | null;
  /** False when the system has no keychain; null while that is not known. */
  readonly isEncryptionAvailable: boolean | null;
}

/** The user's key for the cloud router. The window learns whether there is one, never the key itself. */
export class ApiKey extends Model<ApiKeyState> {
  readonly #bridge: Pick<Bridge, 'secure'>;

  constructor(bridge: Pick<Bridge, 'secure'>) {
    super({ isStored: false, mask: null, isEncryptionAvailable: null });
    this.#bridge = bridge;
  }

  async load(): Promise<void> {
    const { hasApiKey, getApiKeyMask, isEncryptionAvailable } = this.#bridge.secure;
    const [isStored, mask, isAvailable] = await Promise.all([
      hasApiKey('openrouter'),
      getApiKeyMask('openrouter'),
      isEncryptionAvailable().catch(() => null),
    ]);
    this.update({ isStored, mask, isEncryptionAvailable: isAvailable });
  }

  /** Rejects when the key could not be stored. */
  async save(key: string): Promise<void> {
    await this.#bridge.secure.setApiKey('openrouter', key.trim());
    await this.load();
  }
}
