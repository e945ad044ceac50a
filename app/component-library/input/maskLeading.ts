const VISIBLE_END = 4;

/** An identity number with only its last characters readable. */
export const maskLeading = (text: string): string =>
  text.slice(0, -VISIBLE_END).replace(/\d/g, '•') + text.slice(-VISIBLE_END);
