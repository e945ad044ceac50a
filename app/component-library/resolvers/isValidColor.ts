import { parseColor } from './parseColor';

const PREFIXES = ['rgb(', 'rgba(', 'hsl(', '#'];
const answers = new Map<string, boolean>();

/** Whether the text can be drawn as it is. Parsing is slow, so each text is judged only once. */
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
