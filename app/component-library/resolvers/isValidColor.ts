import { parseColor } from './parseColor';

const PREFIXES = ['rgb(', 'rgba(', 'hsl(', '#'];
const answers = new Map<string, boolean>();

/**
 * Whether the text is a valid color value, such as `#fff` or `transparent`. The results are cached,
 * because parsing is slow.
 */
export function isValidColor(text: string): boolean {
  let valid = answers.get(text);
  if (valid === undefined) {
    valid =
      text === 'transparent' ||
      (PREFIXES.some((prefix) => text.startsWith(prefix)) && parseColor(text) !== null);
    answers.set(text, valid);
  }
  return valid;
}
