/** How much of the whole is done, in whole percent; 0 of nothing. */
export const percentOf = (done: number, total: number): number => (total ? Math.round((done / total) * 100) : 0);
