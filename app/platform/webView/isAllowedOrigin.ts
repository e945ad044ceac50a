const toPattern = (entry: string): RegExp =>
  new RegExp(`^${entry.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replace(/\*/g, '.*')}`);

/**
 * Returns whether the address begins with an entry of the list, in which "*" stands for any text.
 */
export const isAllowedOrigin = (url: string, whitelist: string[]): boolean =>
  whitelist.some((entry) => toPattern(entry).test(url));
