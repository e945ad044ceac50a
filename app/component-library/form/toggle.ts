/** Inverts a boolean. Can be passed to a state setter. */
export const toggle = (flag: boolean): boolean => !flag;
