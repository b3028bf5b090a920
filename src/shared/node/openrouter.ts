/** The cloud model router. People who run a gateway of their own name it in the environment. */
export const openRouterUrl = (): string => process.env.QUORVAN_OPENROUTER_URL ?? 'https://openrouter.ai';

/** "provider/model", perhaps with a variant behind a colon. */
export const isRouterModelId = (id: unknown): id is string =>
  typeof id === 'string' && id.length <= 200 && /^[\w.-]+\/[\w.:-]+$/.test(id);

/** The router hands what free routes are sent to providers that may keep it. */
export const isFreeRoute = (id: string): boolean => id.endsWith(':free') || id === 'openrouter/free';
