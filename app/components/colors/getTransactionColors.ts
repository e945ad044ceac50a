/*
 * Derives a transaction's whole color set from a single base color. The base is chosen first, and
 * the darker shade, background, text and border all follow from it. Text and border rest on the
 * same light-or-dark decision, so they match each other.
 */
import { getContrastRatio, type RawColor, type Theme } from '~/component-library';
import { formatColor } from '~/component-library/resolvers/formatColor';
import { getLuminance } from '~/component-library/resolvers/getContrastRatio';
import { hslToRgb } from '~/component-library/resolvers/parseColor';
import { scaleLightness } from '~/component-library/resolvers/scaleLightness';
import { toHsl } from '~/component-library/resolvers/toHsl';
import { getTextColor, needsLightText } from './getTextColor';
import { readColor } from './readColor';

type Colored = { colors: { base: string } } | null | undefined;

interface Options {
  transaction: { category: Colored; subscription?: Colored };
  isIncome: boolean;
  /** Always uses the category's color, even for income and bills. */
  isV2: boolean;
  theme: Theme;
}

/**
 * Darkens a transaction's color for use as a background. Lightens almost black colors instead, and
 * mutes very bright ones.
 */
function getBackgroundColor(color: string, theme: Theme): RawColor {
  // The contrast with white runs from 1 for white to 21 for black, so a high value means a dark
  // color.
  const contrast = getContrastRatio(theme.color(color), theme.color('white'));
  // Below a contrast of 6 the darkening is fixed at about 0.29. From 6 to 12 it grows from about
  // 0.14 to 0.29, and above 12 it goes unused.
  const darkening = contrast < 6 ? 6 / 21 : contrast / 42;
  const shifted = scaleLightness(
    readColor(color, theme),
    contrast > 12 ? 1 + (contrast - 4) / 21 : 1 - darkening,
  );
  const { hue, saturation, lightness } = toHsl(shifted);
  // Only a luminance above 0.5 reduces the saturation: 0.7 gives a glare of 0.2, which keeps 80%
  // of it.
  const glare = Math.max(0, getLuminance(shifted) - 0.5);
  return formatColor({ ...hslToRgb(hue, saturation * (1 - glare), lightness), a: 1 });
}

export function getTransactionColors({
  transaction: { category, subscription },
  isIncome,
  isV2,
  theme,
}: Options) {
  // Income comes first, then the subscription's color, then the category's, with gray as the last
  // resort.
  const own = isIncome ? 'green500' : ((subscription ?? category)?.colors.base ?? 'gray800');
  // Without a category color, isV2 falls back to the choice above, so such income stays green.
  const baseColor = (isV2 && category?.colors.base) || own;
  return {
    baseColor,
    darkerColor: theme.color.darken(baseColor, 0.2),
    backgroundColor: getBackgroundColor(baseColor, theme),
    textColor: getTextColor(baseColor, theme),
    borderColor: needsLightText(baseColor, theme) ? 'white20' : 'black20',
  } as const;
}
