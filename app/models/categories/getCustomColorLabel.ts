export const CustomColorLabel = {
  CustomRed: 'Custom Red',
  CustomOrange: 'Custom Orange',
  CustomYellow: 'Custom Yellow',
  CustomGreen: 'Custom Green',
  CustomTeal: 'Custom Teal',
  CustomBlue: 'Custom Blue',
  CustomIndigo: 'Custom Indigo',
  CustomViolet: 'Custom Violet',
  CustomPink: 'Custom Pink',
  CustomMagenta: 'Custom Magenta',
  CustomColor: 'Custom Color',
} as const;

/**
 * The names for ten equal parts of the color circle. The first part has red (a hue of 0) at its
 * center.
 */
const HUE_LABELS = Object.values(CustomColorLabel).slice(0, 10);

export const getCustomColorLabel = (hue: number): string =>
  hue >= 0 && hue <= 360
    ? HUE_LABELS[Math.abs(Math.ceil(hue / 36 - 0.5)) % 10]!
    : CustomColorLabel.CustomColor;
