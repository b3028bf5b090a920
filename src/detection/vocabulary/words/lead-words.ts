import { wordSet } from '../../word-set';

type WordsByLanguage = Readonly<Record<string, ReadonlySet<string>>>;

/** Titles and roles that are cut off the front of a name. Small letters, no diacritics, no dot. */
export const leadingRoleWords: WordsByLanguage = {
  pl: wordSet('adw mec radca sedzia prokurator notariusz swiadek biegly dr prof hab mgr inz lek'),
  de: wordSet('ra rain richter richterin notar notarin zeuge zeugin herr frau dr prof'),
  cs: wordSet('svedek svedkyne soudce soudkyne advokat judr mudr mgr ing dr'),
  sk: wordSet('svedok sudca zalovana zalovany zalobca advokat judr mudr mgr ing'),
  tr: wordSet('vekil avukat av hakim savci tanik noter sayin dr prof'),
  uk: wordSet('свідок суддя адвокат'),
  ru: wordSet('ответчик свидетель истец'),
};

/** Words that are cut off the front of an address, as in "residing at ...". */
export const addressLeadWords: WordsByLanguage = {
  cs: wordSet('bytem'),
  sk: wordSet('bytom'),
};

/** What a street begins with. An address starts there. */
export const streetPrefixPatterns: Readonly<Record<string, RegExp>> = {
  // The address may begin with the town: "64-920 Piła, al. Piastów 16".
  pl: /(?:^(?:\d{2}-\d{3} )?\p{Lu}[\p{L}-]{2,24}(?: \p{Lu}[\p{L}-]{2,24})?, |(?<![\p{L}\p{N}]))(?:ul|al|os|pl)\.\s/iu,
  ar: /شارع\s/u,
  es: /(?<![\p{L}\p{N}])(?:calle|avenida|avda|plaza)(?![\p{L}\p{N}])\s*/iu,
  he: /(?:רחוב|שדרות|שד'|דרך)\s?/u,
};
