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

/** The four colors of a category. The API returns objects with the same fields. */
export interface ColorFamily {
  base: RawColor;
  light: RawColor;
  faded: RawColor;
  darken: RawColor;
}

export interface ColorResolver {
  (name: AnyColor): RawColor;
  /** Increases the lightness by the ratio: 0.2 adds 20%. */
  lighten: (name: AnyColor, ratio: number) => RawColor;
  /** Reduces the lightness by the ratio: 0.2 removes 20%. */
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
