import { Settings } from 'luxon';

/**
 * Tells the date library the browser's language. It would set up a formatter to find that out,
 * which takes longer than all other work with dates at the start. Some browsers without a window
 * name a language that no formatter takes ("en-US@posix"): there it goes on to ask. So it does in
 * other languages, since one that is told would also be used for patterns, which are English.
 */
export function setBrowserLocale(): void {
  const { language } = globalThis.navigator;
  if (/^en(-[a-z\d]+)*$/i.test(language)) Settings.defaultLocale = language;
}
