/**
 * Defines the named colors that a category can have, along with their labels. Both tables share
 * the same keys, and the `Record` type makes a color without a label a compile error. The list of
 * swatches is derived from them in the order in which the colors are written, and the lookup by
 * code is derived from that list. The lookup is case-sensitive, so a code needs uppercase digits
 * to be found.
 */
export interface Swatch {
  /** Six uppercase hexadecimal digits after a `#`. */
  hex: `#${string}`;
  label: string;
  /** Whether the color is not among the named colors below. */
  isCustom?: boolean | undefined;
}

export const ColorSwatchHex = {
  CrimsonBlaze: '#C42A20',
  SunnySide: '#DE7412',
  GoldenOpportunity: '#D8B501',
  OliveGrove: '#9CBD16',
  GreenerPastures: '#3FB24B',
  MintCondition: '#1DC1B7',
  ClearSkies: '#149CD6',
  SealBlue: '#3560D0',
  MoodIndigo: '#5D33D6',
  FigJam: '#971CD1',
  PinkPerfection: '#D029D4',
  MagentaMagic: '#D02462',
} as const;

type SwatchKey = keyof typeof ColorSwatchHex;

export const ColorSwatchLabel: Record<SwatchKey, string> = {
  CrimsonBlaze: 'Crimson Blaze',
  SunnySide: 'Sunny Side',
  GoldenOpportunity: 'Golden Opportunity',
  OliveGrove: 'Olive Grove',
  GreenerPastures: 'Greener Pastures',
  MintCondition: 'Mint Condition',
  ClearSkies: 'Clear Skies',
  SealBlue: 'Seal Blue',
  MoodIndigo: 'Mood Indigo',
  FigJam: 'Fig Jam',
  PinkPerfection: 'Pink Perfection',
  MagentaMagic: 'Magenta Magic',
};

export const colorSwatches: readonly Swatch[] = (Object.keys(ColorSwatchHex) as SwatchKey[]).map(
  (key) => ({
    hex: ColorSwatchHex[key],
    label: ColorSwatchLabel[key],
  }),
);

export const colorLabelsByHex: Partial<Record<string, string>> = Object.fromEntries(
  colorSwatches.map(({ hex, label }) => [hex, label]),
);
