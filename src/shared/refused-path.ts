/** What a refused path is told. The window looks for these words and then asks for a copy of the file. */
export const outsideAllowedFolders = 'path is outside allowed directories';
