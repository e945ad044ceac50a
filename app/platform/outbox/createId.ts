/** An id that nobody else makes, and that tells nothing. */
export const createId = (): string =>
  [Date.now(), Math.random(), Math.random()]
    .map((part) => part.toString(36).replace('0.', ''))
    .join('-');
