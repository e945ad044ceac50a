/**
 * Holds the text colors of a control's title and label for each variant, together with default
 * values.
 */
export const contentVariantConfig = {
  primary: { title: 'qz-color-text-default', label: 'qz-color-text-subtle' },
  primaryOnDark: {
    title: 'qz-color-text-alwaysLight',
    label: 'qz-color-text-alwaysLight-subtle',
  },
} as const;

/**
 * A new key above also becomes a variant here and an option in `controlContentPropsConfig`.
 */
export type ControlVariant = keyof typeof contentVariantConfig;
export type ControlSize = 'medium' | 'small';

export const ControlContentMetricsConfig = {
  defaults: ['size', 'isDisabled', 'variant'],
  size: 'medium',
  isDisabled: false,
  variant: 'primary',
} as const;
