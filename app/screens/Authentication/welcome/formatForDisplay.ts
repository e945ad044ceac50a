/**
 * Curls apostrophes, then capitalizes each word and lowercases its other letters: "don't
 * OVERSPEND" becomes "Don’t Overspend".
 */
const toCurlyQuotes = (text: string) => text.replaceAll("'", '’');

const capitalizeEveryWord = (text: string) =>
  text.replace(/\S+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());

/** A goal's name as a title. */
export const formatForDisplay = (text: string): string => capitalizeEveryWord(toCurlyQuotes(text));
