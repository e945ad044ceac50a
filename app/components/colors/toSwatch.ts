/*
 * Turns stored colors and slider hues into swatches with a hex value, a name and a custom flag.
 */
import { CVColor } from '~/component-library';
import { toHexColor } from '~/component-library/resolvers/toHexColor';
import { toHsl } from '~/component-library/resolvers/toHsl';
import { colorLabelsByHex, ColorSwatchHex, type Swatch } from '~/models/categories/colorSwatches';
import { getCustomColorLabel } from '~/models/categories/getCustomColorLabel';
import { readColor } from './readColor';

/**
 * Brings colors into one notation, so that they can be looked up among the preset labels whatever
 * their case.
 */
const toHex = (color: string) => toHexColor(readColor(color)) as Swatch['hex'];

export const getHue = (color: string): number => toHsl(readColor(color)).hue;

/** Returns a stored color with its name. Defaults to blue. */
export function toSwatch(color: string | null | undefined): Swatch {
  // A hex without a preset label counts as custom and is named after its hue.
  const hex = color ? toHex(color) : ColorSwatchHex.SealBlue;
  const label = colorLabelsByHex[hex];
  return { hex, label: label ?? getCustomColorLabel(getHue(hex)), isCustom: label === undefined };
}

/**
 * The result is custom even if its hex equals a preset, whereas toSwatch would report that same
 * hex as the preset.
 */
export const getSwatchOfHue = (hue: number): Swatch => ({
  hex: toHex(CVColor.createFromHue(hue)),
  label: getCustomColorLabel(hue),
  isCustom: true,
});
