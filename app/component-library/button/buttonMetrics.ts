/**
 * Holds the measurements of buttons in tables keyed by size, so that the frame, the icons, the
 * label and the spinner of one button agree. A new size needs an entry in each table.
 */
export type ButtonSize = 'medium' | 'large' | 'xLarge';

/** Sizes of buttons and of their content, in px. */
export const buttonHeight = { medium: 36, large: 48, xLarge: 56 } as const;
/**
 * Only `medium` differs from `buttonHeight`, by 4 px.
 */
export const buttonHeightWithIcon = { medium: 40, large: 48, xLarge: 56 } as const;
export const buttonFontSize = { medium: 14, large: 16, xLarge: 18 } as const;
export const buttonLineHeight = { medium: 22, large: 24, xLarge: 24 } as const;
export const buttonIconSize = { medium: 18, large: 24, xLarge: 24 } as const;

/** Padding in units of 8 px. */
export const buttonPadding = {
  medium: { pv: 0, ph: 1.5 },
  large: { pv: 0, ph: 2.5 },
  xLarge: { pv: 0, ph: 3 },
} as const;
/**
 * Space on each side of the spinner: 29, 36 and 44 px.
 */
export const buttonSpinnerPadding = { medium: 3.625, large: 4.5, xLarge: 5.5 } as const;

export const ButtonMetricsConfig = {
  defaults: ['variant', 'width', 'isDisabled', 'isLoading', 'size'],
  variant: 'primary',
  width: 'auto',
  isDisabled: false,
  isLoading: false,
  size: 'large',
} as const;
