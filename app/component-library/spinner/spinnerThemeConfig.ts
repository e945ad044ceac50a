/**
 * Holds the color name of each spinner variant and the side length of each size. The types come
 * from the keys, so a new entry is at once a valid property value.
 */
export const spinnerThemeConfig = {
  primary: 'qz-color-fill-bold',
  primaryOnDark: 'qz-color-fill-alwaysLight',
  warning: 'qz-component-spinner-fill-warning',
  internal_secondary: 'qz-component-spinner-fill-secondary',
  internal_secondaryOnLight: 'qz-color-fill-alwaysDark',
} as const;

/** The width and height in px. */
export const spinnerSize = { small: 20, medium: 40, large: 64 } as const;

export type SpinnerVariant = keyof typeof spinnerThemeConfig;
export type SpinnerSize = keyof typeof spinnerSize;

export const SpinnerMetricsConfig = {
  defaults: ['variant', 'size'],
  variant: 'primary',
  size: 'medium',
} as const;
