/** A bank's own text on one line. Banks pad it with blanks and break it in the middle of words. */
export const getOriginalDescription = (description: string): string =>
  description.replace(/ {2,}/g, ' ').replace(/\r\n|\n|\r/g, '');
