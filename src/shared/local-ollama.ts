import { isLoopbackUrl } from './logging/guards';

/** Where the local vision-model server answers unless the user says otherwise. */
export const defaultOllamaUrl = 'http://127.0.0.1:11434';

/** Whether the address of the vision-model server is on this computer. No address means the default one. */
export const isLocalOllamaUrl = (url: string | null | undefined): boolean =>
  !url || (URL.canParse(url) && isLoopbackUrl(new URL(url)));
