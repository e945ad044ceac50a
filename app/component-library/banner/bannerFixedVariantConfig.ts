/*
 * Maps each variant of the fixed banner to the color tokens of its surface, text, icon and
 * borders. The `Record` type ties the table to the union, so adding a variant name without its
 * colors does not compile.
 */
import type { ColorName } from '../tokens/ColorName';

interface BannerFixedColors {
  background: ColorName;
  text: ColorName;
  icon: ColorName;
  /**
   * Absent means that the variant sets no color for this edge: `primary` sets only the bottom one,
   * and `informational` sets neither.
   */
  topBorder?: ColorName;
  bottomBorder?: ColorName;
}

/**
 * Supplies the required `text` and `icon` of `warning` and `informational` through a spread, so a
 * change here recolors both.
 */
const DARK_INK = {
  text: 'qz-color-text-alwaysDark',
  icon: 'qz-color-icon-alwaysDark',
} as const;

export type BannerFixedVariant = 'primary' | 'primaryOnDark' | 'warning' | 'informational';

export const bannerFixedVariantConfig: Readonly<Record<BannerFixedVariant, BannerFixedColors>> = {
  primary: {
    background: 'qz-color-fill-default',
    text: 'qz-color-text-default',
    icon: 'qz-color-icon-default',
    bottomBorder: 'qz-color-border-default',
  },
  primaryOnDark: {
    background: 'qz-color-fill-translucent',
    text: 'qz-color-text-alwaysLight',
    icon: 'qz-color-icon-alwaysLight',
    bottomBorder: 'qz-color-border-translucent',
  },
  warning: {
    background: 'qz-component-bannerFixed-fill-warning',
    topBorder: 'qz-component-notification-border-warning',
    bottomBorder: 'qz-component-notification-border-warning',
    ...DARK_INK,
  },
  informational: { background: 'qz-color-fill-semantic-info-subtle', ...DARK_INK },
};
