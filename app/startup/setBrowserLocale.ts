import { Settings } from 'luxon';

/**
 * Tells the date library the browser's language, because the library's own detection slows down the
 * start. Ignores all languages except English, because they would translate the month names on the
 * app's English screens. Also ignores invalid names such as "en-US@posix", which some browsers
 * report.
 */
export function setBrowserLocale(): void {
  const { language } = globalThis.navigator;
  if (/^en(-[a-z\d]+)*$/i.test(language)) Settings.defaultLocale = language;
}
