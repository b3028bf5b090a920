/** The address of the window's own pages. No such host exists: the main process answers for it. */
export const windowOrigin = 'https://quorvan.invalid';
