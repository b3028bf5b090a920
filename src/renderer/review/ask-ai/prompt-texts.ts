import type { ParseKeys } from 'i18next';
import type { RedactionMode } from '../../../shared/pii';
import { i18n } from '../../shell/language/i18n';

/*
 * The words for what an AI can be asked. The ids come from the list that the window shares with the main process; a test
 * makes sure that each has its texts.
 */

const { t } = i18n;

export const packItemTitle = (mode: RedactionMode, itemId: string): string =>
  t(`review.packs.item.${mode}.${itemId}.title` as ParseKeys);

export const packItemDescription = (mode: RedactionMode, itemId: string): string =>
  t(`review.packs.item.${mode}.${itemId}.description` as ParseKeys);

export const chainTitle = (chainId: string): string => t(`review.packs.chain.${chainId}.title` as ParseKeys);

export const chainDescription = (chainId: string): string =>
  t(`review.packs.chain.${chainId}.description` as ParseKeys);

/** The angle from which a step of a chain reads the document. */
export const lensLabel = (lens: string): string => t(`review.packs.lens.${lens}` as ParseKeys);

/** What the user has to know of the answers in this mode, or null. */
export function packDisclaimer(mode: RedactionMode): string | null {
  const key = `review.packs.disclaimer.${mode}`;
  return i18n.exists(key) ? t(key as ParseKeys) : null;
}
