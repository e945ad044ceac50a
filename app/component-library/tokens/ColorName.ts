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
 * Any text, for functions that resolve colors and log invalid ones. Editors still suggest the known
 * names.
 */
export type AnyColor = ColorName | (string & {});
