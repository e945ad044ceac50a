import { type AnyColor, renderColor, type Theme } from '~/component-library';
import { parseColor, type Rgba } from '~/component-library/resolvers/parseColor';

const BLACK: Rgba = { r: 0, g: 0, b: 0, a: 1 };

/** The channels of a token, a palette name or a colour value. */
export const readColor = (color: AnyColor, theme?: Theme): Rgba =>
  parseColor(renderColor(color, theme)) ?? BLACK;
