import { createHash } from 'node:crypto';

/** Tells two texts apart: a confirmation of the user holds only for the version that they saw. */
export const textVersion = (text: string): string => createHash('sha256').update(text).digest('hex').slice(0, 16);
