/** Where the window loads a page image or an audio file from. */
export const mediaUrl = (path: string): string => `quorvan-media://load?path=${encodeURIComponent(path)}`;
