/** Shortens the text to at most `length` characters, including the three dots. */
export const truncate = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length - 3)}...` : text;
