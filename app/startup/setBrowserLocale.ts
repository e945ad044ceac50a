import { Settings } from 'luxon';

/**
 * Sets the language of the date library, because its own detection slows down the start. Accepts
 * only English, because the app's texts are English. Also ignores invalid names such as
 * "en-US@posix", which some browsers report.
 */
export function setBrowserLocale(): void {
  const { language } = globalThis.navigator;
  if (/^en(-[a-z\d]+)*$/i.test(language)) Settings.defaultLocale = language;
}
