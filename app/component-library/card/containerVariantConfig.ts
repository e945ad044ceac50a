/*
 * Maps each card variant to its background, border and shadow. Backgrounds and borders are stored
 * as token names per state, while shadows are finished color values. Selection has no background
 * of its own: it is expressed by the border color and width. `primary` goes from 0 to 2 px and
 * `secondary` from 1 to 2 px, whereas `emphasized` keeps 2 px in all states.
 */
import { convertToRgba } from '../resolvers/convertToRgba';
import { renderColor } from '../resolvers/renderColor';
import type { ColorName, RawColor } from '../tokens/ColorName';

/**
 * A name added here also needs an entry in `containerVariantConfig`, because its `Record` type
 * requires every variant.
 */
export type CardVariant =
  'primary' | 'secondary' | 'primaryOnDark' | 'secondaryOnDark' | 'emphasized';

interface Surface {
  background: { enabled: ColorName; pressed: ColorName };
  /**
   * Color and width belong together: a width of 0 hides the border whatever its color, as in an
   * idle `primaryOnDark` card.
   */
  borderColor: { enabled: ColorName; pressed: ColorName; selected: ColorName };
  /** In px. */
  borderWidth: { enabled: number; pressed: number; selected: number };
  /**
   * A computed color, not a token name, so it must not be looked up in the theme.
   */
  shadowColor: RawColor;
}

/**
 * Computed once, when the module loads. The `PURE` mark lets a bundler drop the call if its result
 * is unused.
 */
const SHADOW = /* @__PURE__ */ convertToRgba('black', 0.03);
export const NO_SHADOW = /* @__PURE__ */ renderColor('transparent');

/** The colors and borders of a card while it is idle, pressed or selected. */
export const containerVariantConfig: Record<CardVariant, Surface> = {
  primary: {
    background: { enabled: 'qz-color-fill-default', pressed: 'qz-component-card-fill-pressed' },
    borderColor: {
      enabled: 'transparent',
      pressed: 'transparent',
      selected: 'qz-component-card-border-selected',
    },
    borderWidth: { enabled: 0, pressed: 0, selected: 2 },
    shadowColor: SHADOW,
  },
  secondary: {
    background: { enabled: 'transparent', pressed: 'qz-component-card-fill-pressed' },
    borderColor: {
      enabled: 'qz-color-border-default',
      pressed: 'qz-color-border-default',
      selected: 'qz-component-card-border-selected',
    },
    borderWidth: { enabled: 1, pressed: 1, selected: 2 },
    shadowColor: NO_SHADOW,
  },
  primaryOnDark: {
    background: {
      enabled: 'qz-color-fill-translucent',
      pressed: 'qz-color-fill-translucent',
    },
    borderColor: {
      enabled: 'qz-color-border-alwaysDark',
      pressed: 'transparent',
      selected: 'qz-color-border-alwaysLight',
    },
    borderWidth: { enabled: 0, pressed: 0, selected: 2 },
    shadowColor: NO_SHADOW,
  },
  secondaryOnDark: {
    background: { enabled: 'transparent', pressed: 'qz-color-fill-translucent' },
    borderColor: {
      enabled: 'qz-color-border-alwaysLight',
      pressed: 'qz-color-border-alwaysLight',
      selected: 'qz-color-border-alwaysLight',
    },
    borderWidth: { enabled: 1, pressed: 1, selected: 2 },
    shadowColor: NO_SHADOW,
  },
  emphasized: {
    background: { enabled: 'qz-color-fill-default', pressed: 'qz-component-card-fill-pressed' },
    borderColor: { enabled: 'transparent', pressed: 'transparent', selected: 'transparent' },
    borderWidth: { enabled: 2, pressed: 2, selected: 2 },
    shadowColor: SHADOW,
  },
};
