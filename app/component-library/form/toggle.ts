/** Inverts a boolean. For example, `setIsOpen(toggle)` inverts a state. */
export const toggle = (flag: boolean): boolean => !flag;
