/**
 * Uses the singular just for 1, so zero gives `0 cards`.
 */
export const countCards = (count: number): string => `${count} ${count === 1 ? 'card' : 'cards'}`;
