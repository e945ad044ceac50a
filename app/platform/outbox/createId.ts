/** Creates a unique id that reveals nothing about the user. */
export const createId = (): string =>
  [Date.now(), Math.random(), Math.random()]
    .map((part) => part.toString(36).replace('0.', ''))
    .join('-');
