const toPattern = (entry: string): RegExp =>
  new RegExp(`^${entry.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replace(/\*/g, '.*')}`);

/** Whether an address is one of those that a web view may load. */
export const isAllowedOrigin = (url: string, whitelist: string[]): boolean =>
  whitelist.some((entry) => toPattern(entry).test(url));
