/**
 * Picks the downward arrow for `down` and the upward arrow for every other string.
 */
export const getArrow = (direction: string): 'arrowDownward' | 'arrowUpward' =>
  direction === 'down' ? 'arrowDownward' : 'arrowUpward';
