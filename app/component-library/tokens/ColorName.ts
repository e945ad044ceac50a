import type { colorsLight } from './colorsLight';
import type { themePalette } from './themePalette';

export type ColorToken = keyof typeof colorsLight;
export type PaletteName = keyof typeof themePalette;
export type RawColor = `#${string}` | `rgb${string}` | `hsl${string}` | 'transparent';

/**
 * Every color that components accept. Pass colors from the API through `CVColor.render` first,
 * which checks them.
 */
export type ColorName = ColorToken | PaletteName | RawColor;

/**
 * A color that may be invalid, for code that checks it and logs an error. The type accepts any
 * text, but editors still suggest the known names.
 */
export type AnyColor = ColorName | (string & {});
