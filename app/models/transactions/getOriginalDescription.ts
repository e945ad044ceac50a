/**
 * Puts the bank’s text on one line. Joins the lines without a space, because banks break them in
 * the middle of words.
 */
export const getOriginalDescription = (description: string): string =>
  description.replace(/ {2,}/g, ' ').replace(/\r\n|\n|\r/g, '');
