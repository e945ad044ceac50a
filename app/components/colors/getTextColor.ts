/*
 * Decides whether white or dark gray text goes on a colored background.
 */
import { type AnyColor, type ColorName, getContrastRatio, type Theme } from '~/component-library';
import { readColor } from './readColor';

const MIDDLE_BRIGHTNESS = 128;

/**
 * One of two conditions is enough: white has at least the contrast of gray800, or the weighted
 * brightness is below the middle. Pure red has a brightness of about 76, so it gets white text
 * whatever the contrasts are.
 */
export function needsLightText(color: AnyColor, theme: Theme): boolean {
  const { r, g, b } = readColor(color, theme);
  const against = (other: ColorName) => getContrastRatio(theme.color(color), theme.color(other));
  return (
    against('white') >= against('gray800') || 0.299 * r + 0.587 * g + 0.114 * b < MIDDLE_BRIGHTNESS
  );
}

/** Returns the text color that is readable on a background color. */
export const getTextColor = (color: AnyColor, theme: Theme): 'white' | 'gray800' =>
  needsLightText(color, theme) ? 'white' : 'gray800';
