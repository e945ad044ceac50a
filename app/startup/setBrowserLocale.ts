import { Settings } from 'luxon';

/**
 * Tells the date library the browser's language, because its own detection slows down the start.
 * Sets only English, because other languages would change the month names. The pattern rejects
 * invalid names such as "en-US@posix", which some browsers report.
 */
export function setBrowserLocale(): void {
  const { language } = globalThis.navigator;
  if (/^en(-[a-z\d]+)*$/i.test(language)) Settings.defaultLocale = language;
}
