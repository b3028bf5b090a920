/*
 * Addresses that a build may set (docs/the-window.md). What has no address is not offered: without a product site the
 * links to it are hidden, without a crash endpoint no crash report is ever sent.
 */
const { VITE_PRODUCT_SITE, VITE_CRASH_ENDPOINT, VITE_SUPPORT_EMAIL } = import.meta.env;

/** "https://example.org", without a slash at the end. */
export const productSite: string = VITE_PRODUCT_SITE ?? '';
export const crashEndpoint: string = VITE_CRASH_ENDPOINT ?? '';
/** Whom users may write to. */
export const supportEmail: string = VITE_SUPPORT_EMAIL ?? '';

export const ollamaSite = 'https://ollama.com/download';
export const openRouterSite = 'https://openrouter.ai';
