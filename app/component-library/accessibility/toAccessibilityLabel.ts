/*
 * Turns displayed text into the string a screen reader gets: null and undefined give undefined,
 * then line breaks are replaced, then the case is changed.
 */
import { capitalize } from '~/utilities/text/capitalize';

interface Options {
  newlines?: 'keep';
  textTransform?: 'lowercase' | 'uppercase' | 'capitalize';
}

const TRANSFORMS = {
  lowercase: (text: string) => text.toLowerCase(),
  uppercase: (text: string) => text.toUpperCase(),
  // Lowercases first, so `SAVE ALL` reaches `capitalize` as `save` and `all`.
  capitalize: (text: string) => text.toLowerCase().split(' ').map(capitalize).join(' '),
};

/**
 * Prepares a displayed text for screen readers. Replaces line breaks with spaces unless `newlines`
 * is `keep`.
 */
export function toAccessibilityLabel(text: string, options?: Options): string;
export function toAccessibilityLabel(
  text: string | null | undefined,
  options?: Options,
): string | undefined;
export function toAccessibilityLabel(
  text: string | null | undefined,
  { newlines, textTransform }: Options = {},
): string | undefined {
  if (text == null) return undefined;
  // `\r\n` is tried before the single characters, so a two-character line break becomes one space,
  // not two.
  const spoken = newlines === 'keep' ? text : text.replace(/\r\n|\r|\n/g, ' ');
  return textTransform ? TRANSFORMS[textTransform](spoken) : spoken;
}
