/*
 * Turns a color name into its value by trying the palette first, then the theme's colors, and
 * finally treating the text as a color value. A name in both tables therefore gets the palette's
 * value.
 */
import { logger } from '~/utilities/logger/logger';
import { extractInternalThemeData } from '../theme/internalThemeData';
import type { RawColor } from '../tokens/ColorName';
import { themePalette } from '../tokens/themePalette';
import { isValidColor } from './isValidColor';

const describe = (value: unknown) => {
  // `JSON.stringify` throws on circular objects, which must not hide the actual error.
  try {
    return typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value);
  } catch {
    return String(value);
  }
};

/**
 * Resolves a color name to a color value. Palette names need no theme, because their colors are the
 * same in every color scheme.
 */
export function resolveColor(color: unknown, getThemeForTokens: () => unknown): RawColor {
  if (typeof color !== 'string') {
    throw new TypeError(`Expected color to be a string, got ${describe(color)}`);
  }
  if (Object.hasOwn(themePalette, color)) {
    return themePalette[color as keyof typeof themePalette] as RawColor;
  }
  // The theme is requested only here, so palette names resolve without one.
  const colors = extractInternalThemeData(getThemeForTokens())?.colors;
  if (colors && Object.hasOwn(colors, color)) return colors[color] as RawColor;
  // Invalid text is logged but still returned, so a wrong name doesn't stop rendering.
  if (!isValidColor(color)) {
    logger.error('renderColor called with an invalid color', {
      error: new Error(`Invalid color: ${color}`),
      color,
    });
  }
  return color as RawColor;
}
