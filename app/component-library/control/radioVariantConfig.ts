/**
 * Holds the colors of a radio button's dot and ring for each variant, together with default
 * values. In `primaryOnDark`, both parts share one color.
 */
export const radioVariantConfig = {
  primary: { dot: 'qz-color-fill-bold', borderColor: 'qz-color-border-bold' },
  primaryOnDark: { dot: 'qz-color-fill-alwaysLight', borderColor: 'qz-color-fill-alwaysLight' },
} as const;

export const RadioMetricsConfig = {
  defaults: ['isSelected', 'isDisabled', 'size', 'verticalAlign', 'variant'],
  isSelected: false,
  isDisabled: false,
  size: 'medium',
  verticalAlign: 'middle',
  variant: 'primary',
} as const;
