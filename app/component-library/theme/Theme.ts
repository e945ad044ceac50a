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

/** A color with its lighter, almost transparent and darker variants. */
export interface ColorFamily {
  base: RawColor;
  light: RawColor;
  faded: RawColor;
  darken: RawColor;
}

export interface ColorResolver {
  (name: AnyColor): RawColor;
  /** Multiplies the lightness by `1 + ratio`, so 0.2 makes the color 20% lighter. */
  lighten: (name: AnyColor, ratio: number) => RawColor;
  /** Multiplies the lightness by `1 - ratio`, so 0.2 makes the color 20% darker. */
  darken: (name: AnyColor, ratio: number) => RawColor;
  /** Reduces the opacity by the ratio: 1 makes the color fully transparent. */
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
