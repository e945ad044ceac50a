/**
 * Puts the bank’s text on one line. Banks add extra spaces, and break lines in the middle of words.
 */
export const getOriginalDescription = (description: string): string =>
  description.replace(/ {2,}/g, ' ').replace(/\r\n|\n|\r/g, '');
