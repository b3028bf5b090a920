/** What stands between two people, two companies or the last two of a list, in all languages: a pattern source. */
export const and = '(?:and|und|sowie|et|y|e|i|oraz|a|en|och|og|ve|и|і|та)';
