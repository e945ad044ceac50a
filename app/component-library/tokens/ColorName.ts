import type { colorsLight } from './colorsLight';
import type { themePalette } from './themePalette';

export type ColorToken = keyof typeof colorsLight;
export type PaletteName = keyof typeof themePalette;
export type RawColor = `#${string}` | `rgb${string}` | `hsl${string}` | 'transparent';

/**
 * Everything that a component takes as a colour. Colours that arrive from the API as plain texts
 * go through `CVColor.render` first, which checks them.
 */
export type ColorName = ColorToken | PaletteName | RawColor;

/** The same, completed by the editor, for resolvers: they answer any text and log the bad ones. */
export type AnyColor = ColorName | (string & {});
