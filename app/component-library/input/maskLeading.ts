const VISIBLE_END = 4;

/** Replaces digits with dots, except in the last four characters. */
export const maskLeading = (text: string): string =>
  text.slice(0, -VISIBLE_END).replace(/\d/g, '•') + text.slice(-VISIBLE_END);
