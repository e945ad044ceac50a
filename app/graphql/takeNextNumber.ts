let last = 0;

/** Returns a number that is unique until the app is closed. */
export const takeNextNumber = (): number => (last += 1);
