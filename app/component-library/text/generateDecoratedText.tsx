/*
 * Splits a string at its decoration patterns into plain strings and `Decoration` elements. One
 * pass copies the text between the patterns and hands each pattern with words to `toPiece`, which
 * parses the settings and returns an element, or the bare words if no setting is valid. Mistakes
 * in a pattern do not throw, so they cost only the decoration. No state is kept between calls.
 */
import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { logger } from '~/utilities/logger/logger';
import { colorsLight } from '../tokens/colorsLight';
import { Decoration } from './Decoration';

type Settings = Partial<Record<'decoration' | 'weight' | 'color' | 'italic', string>>;

/**
 * Tests the value of each known key. Only `true` is valid for `italic`, so `false` counts as no
 * setting.
 */
const ALLOWED: Record<keyof Settings, (value: string) => boolean> = {
  decoration: (value) => value === 'line-through' || value === 'underline',
  weight: (value) => value === 'regular' || value === 'medium' || value === 'demibold',
  // Checks own keys only, so an inherited name such as `toString` is not taken for a color.
  color: (value) => Object.hasOwn(colorsLight, value),
  italic: (value) => value === 'true',
};

/**
 * Neither group may contain braces, so a match is always an innermost pair, and its two closing
 * braces must touch. `matchAll` throws without the `g` flag.
 */
const PATTERN = /\{([^{}]*)\{([^{}]*)\}\}/g;

/**
 * Removes at most one quote from each end, so `'medium'` and `medium` mean the same.
 */
const unquote = (text: string) => text.trim().replace(/^['"]/, '').replace(/['"]$/, '');

function parseSettings(text: string, pattern: string, fullString: string): Settings {
  const settings: Settings = {};
  // Splitting an empty string gives one empty pair, which would be logged as malformed.
  if (text === '') return settings;

  for (const pair of text.split(',')) {
    // Only the first colon separates, so any later one belongs to the value.
    const colon = pair.indexOf(':');
    const key = colon < 0 ? '' : unquote(pair.slice(0, colon));
    const value = colon < 0 ? '' : unquote(pair.slice(colon + 1));
    if (!key || !value) {
      const cause = colon < 0 ? 'Missing colon between key and value. ' : '';
      logger.warn(
        `Malformed key-value pair in decoration pattern: "${pair}" within "${pattern}". ${cause}` +
          'Expected format: key: value. Pattern will be omitted.',
        { pattern, malformedPair: pair, expectedFormat: 'key: value', fullString },
      );
    } else if (!Object.hasOwn(ALLOWED, key)) {
      logger.warn(`Unknown decoration key: ${key}. Ignoring this property.`);
    } else if (ALLOWED[key as keyof Settings](value)) {
      // A later valid pair replaces an earlier one with the same key. An invalid value changes
      // nothing.
      settings[key as keyof Settings] = value;
    }
  }
  return settings;
}

const toSpan = (text: string, { decoration, weight, color, italic }: Settings): ReactElement => (
  <Decoration
    weight={weight as 'regular' | 'medium' | 'demibold' | undefined}
    color={color as keyof typeof colorsLight | undefined}
    strikethrough={decoration === 'line-through'}
    underline={decoration === 'underline'}
    italic={italic === 'true'}
  >
    {text}
  </Decoration>
);

function toPiece(pattern: string, text: string, settingsText: string, fullString: string) {
  const settings = parseSettings(settingsText, pattern, fullString);
  if (Object.keys(settings).length > 0) return toSpan(text, settings);
  logger.warn(
    `Decoration pattern "${pattern}" has no valid configuration properties. ` +
      'Adding text without decoration.',
    {
      pattern,
      issue: 'No valid configuration properties',
      expectedFormat: '{text, {config}}',
      fullString,
    },
  );
  return text;
}

/**
 * Applies the decoration patterns in a text. For example, `{words, {weight: medium}}` shows `words`
 * in medium weight. Settings that are not valid are ignored.
 */
export function generateDecoratedText(fullString: ReactNode): ReactNode {
  if (typeof fullString !== 'string' || fullString === '') return fullString;

  const pieces: (string | ReactElement)[] = [];
  // The position after the last pattern. In `{Tip:{weight:'medium'}} walk` it moves from 0 to 23,
  // and ` walk` is added after the loop.
  let end = 0;
  for (const match of fullString.matchAll(PATTERN)) {
    const [pattern, content = '', settings = ''] = match;
    // Adds no empty string between patterns that touch or before one at the start.
    if (match.index > end) pieces.push(fullString.slice(end, match.index));
    end = match.index + pattern.length;
    // Removes only the comma before the settings, so `one, two,` becomes `one, two`.
    const text = content.replace(/,\s*$/, '').trim();
    // `end` has already moved on, so a pattern without words disappears from the result.
    if (text) pieces.push(toPiece(pattern, text, settings.trim(), fullString));
  }
  if (end < fullString.length) pieces.push(fullString.slice(end));
  // Reached when the string consists only of patterns without words. It is then shown as written
  // instead of as nothing.
  if (pieces.length === 0) return fullString;
  // React wants a key for each element in an array. The index is enough, because the same string
  // gives the same pieces.
  return pieces.map((piece, index) =>
    typeof piece === 'string' ? piece : cloneElement(piece, { key: index }),
  );
}
