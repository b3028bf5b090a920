import { hashText } from '../restore/content-key';

/** Tells two texts apart: a confirmation of the user holds only for the version that they saw. */
export const textVersion = (text: string): string => hashText(text).slice(0, 16);
