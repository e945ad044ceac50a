/**
 * Colour tokens shared by the amounts and the slider, so that each half looks the same in both.
 */
export const COLORS = {
  spending: {
    text: 'qz-color-data-secondary',
    underline: 'qz-color-data-tertiary',
    bar: 'qz-color-data-secondary',
  },
  savings: {
    text: 'qz-color-text-data',
    underline: 'qz-color-data-secondary',
    bar: 'qz-color-data-primary',
  },
  sliderThumb: 'qz-color-fill-alwaysLight',
} as const;
