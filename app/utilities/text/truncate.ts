/** At most `length` characters, the three dots among them. */
export const truncate = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length - 3)}...` : text;
