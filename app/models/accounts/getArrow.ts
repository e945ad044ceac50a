/** The icon for which way a value has gone. */
export const getArrow = (direction: string): 'arrowDownward' | 'arrowUpward' =>
  direction === 'down' ? 'arrowDownward' : 'arrowUpward';
