let last = 0;

/** Tells the runs of one app launch apart, in monitoring for example. */
export const takeNextNumber = (): number => (last += 1);
