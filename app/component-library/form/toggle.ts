/** Pass this function to a state setter to invert its boolean. */
export const toggle = (flag: boolean): boolean => !flag;
