/** Orders names as a person counts: page 2 comes before page 10. */
export const byName = new Intl.Collator('en', { numeric: true }).compare;
