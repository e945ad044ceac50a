import { capitalize } from '~/utilities/text/capitalize';

const toCurlyQuotes = (text: string) => text.replaceAll("'", '’');

const capitalizeEveryWord = (text: string) =>
  text.replace(/\S+/g, (word) => capitalize(word.toLowerCase()));

/** Formats a goal's name as a title, for example `grow my savings` as `Grow My Savings`. */
export const formatForDisplay = (text: string): string => capitalizeEveryWord(toCurlyQuotes(text));
