/*
 * Pattern sources for what is told by its end, as an address is by its postcode, or by what stands behind it. Texts are
 * searched for that alone, which is rare, and the rest is read from there backwards. A search that began with any
 * capitalised word would be slow.
 */

/** For a value of two parts. */
export const endingIn = (start: string, end: string): string => `(?<end>${end})(?<=(?<value>${start}\\k<end>))`;

/** For a value with something behind it that is no part of it. */
export const followedBy = (value: string, next: string): string => `(?<next>${next})(?<=(?<value>${value})\\k<next>)`;
