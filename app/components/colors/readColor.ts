import { type AnyColor, renderColor, type Theme } from '~/component-library';
import { parseColor, type Rgba } from '~/component-library/resolvers/parseColor';

const BLACK: Rgba = { r: 0, g: 0, b: 0, a: 1 };

/** Returns the RGBA values of a design token, a palette name or a CSS color. */
export const readColor = (color: AnyColor, theme?: Theme): Rgba =>
  parseColor(renderColor(color, theme)) ?? BLACK;
