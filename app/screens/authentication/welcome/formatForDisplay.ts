import { capitalize } from '~/utilities/text/capitalize';

const toCurlyQuotes = (text: string) => text.replaceAll("'", '’');

const capitalizeEveryWord = (text: string) =>
  text.replace(/\S+/g, (word) => capitalize(word.toLowerCase()));

/** Formats the name of a goal as a title. */
export const formatForDisplay = (text: string): string => capitalizeEveryWord(toCurlyQuotes(text));
