import type { OpacityName } from '../resolvers/bindOpacityResolver';
import type { RadiusName } from '../resolvers/bindBorderRadiusResolver';
import type { StatusBarToken } from '../resolvers/bindStatusBarResolver';
import type { DurationToken, EasingCurve, EasingToken } from '../resolvers/bindMotionResolver';
import type { ColorFamily } from '../resolvers/bindColorResolver';
import type { AnyColor, RawColor } from '../tokens/ColorName';

export type ColorScheme = 'light' | 'dark';
export type BaseUnitStrategy = 'layout-size' | 'pixel-size';

export interface ThemeConfig {
  colorScheme: ColorScheme;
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
