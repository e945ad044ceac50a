import { Settings } from 'luxon';

/**
 * Tells the date library the browser's language, if it is English. Otherwise, the library creates a
 * formatter to find out, which takes longer than all other work with dates at the start.
 *
 * Other languages must not be set here. Otherwise, the library would write month names in that
 * language, but the app is in English. Some browsers without a window report "en-US@posix", which
 * no formatter accepts.
 */
export function setBrowserLocale(): void {
  const { language } = globalThis.navigator;
  if (/^en(-[a-z\d]+)*$/i.test(language)) Settings.defaultLocale = language;
}
