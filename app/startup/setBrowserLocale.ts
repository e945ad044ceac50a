import { Settings } from 'luxon';

/**
 * Tells the date library the browser's language. It would set up a formatter to find that out,
 * which takes longer than all other work with dates at the start. Some browsers without a window
 * name a language that no formatter takes ("en-US@posix"): there it goes on to ask.
 */
export function setBrowserLocale(): void {
  const { language } = globalThis.navigator;
  if (/^[a-z]{2,3}(-[a-z\d]+)*$/i.test(language)) Settings.defaultLocale = language;
}
