/** Flips a flag, as an updater of state. */
export const toggle = (flag: boolean): boolean => !flag;
