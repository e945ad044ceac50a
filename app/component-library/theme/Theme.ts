import type { Easing } from 'react-native-reanimated';
import type { AnyColor, RawColor } from '../tokens/ColorName';
import type {
  DurationToken,
  EasingToken,
  OpacityName,
  RadiusName,
  StatusBarToken,
} from '../tokens/TokenName';

export type ColorScheme = 'light' | 'dark';
export type BaseUnitStrategy = 'layout-size' | 'pixel-size';

export interface ThemeConfig {
  colorScheme: ColorScheme;
}

export type EasingCurve = ReturnType<typeof Easing.bezier>;

/** The four colours of a category; the API sends records of the same shape. */
export interface ColorFamily {
  base: RawColor;
  light: RawColor;
  faded: RawColor;
  darken: RawColor;
}

export interface ColorResolver {
  (name: AnyColor): RawColor;
  /** Raises the lightness by the ratio. */
  lighten: (name: AnyColor, ratio: number) => RawColor;
  /** Lowers the lightness by the ratio. */
  darken: (name: AnyColor, ratio: number) => RawColor;
  /** Lowers the opacity by the ratio: 1 makes the colour fully transparent. */
  fade: (name: AnyColor, ratio: number) => RawColor;
  modColors: (name: AnyColor) => ColorFamily;
}

export interface Resolvers {
  color: ColorResolver;
  opacity: (token: OpacityName) => number;
  borderRadius: (token: RadiusName) => number;
  statusBar: (token: StatusBarToken) => ColorScheme;
  motion: {
    /** In milliseconds. */
    duration: (token: DurationToken) => number;
    easing: (token: EasingToken) => EasingCurve;
  };
}

export interface Theme extends ThemeConfig, Resolvers {
  baseUnitStrategy?: BaseUnitStrategy;
  fade: ColorResolver['fade'];
}
