import { capitalize } from '~/utilities/text/capitalize';

const toCurlyQuotes = (text: string) => text.replaceAll("'", '’');

const capitalizeEveryWord = (text: string) =>
  text.replace(/\S+/g, (word) => capitalize(word.toLowerCase()));

/** A goal's name as a title. */
export const formatForDisplay = (text: string): string => capitalizeEveryWord(toCurlyQuotes(text));
