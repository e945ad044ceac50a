/**
 * Holds the color tokens of a checkbox for each variant, together with its default values. An
 * empty box is transparent, so the surface behind it shows through.
 */
export const checkboxVariantConfig = {
  primary: {
    icon: 'qz-color-icon-inverse',
    background: { checked: 'qz-color-fill-bold', empty: 'transparent' },
    border: 'qz-color-border-bold',
  },
  primaryOnDark: {
    icon: 'qz-color-icon-alwaysDark',
    background: { checked: 'qz-color-fill-alwaysLight', empty: 'transparent' },
    border: 'qz-color-border-alwaysLight',
  },
} as const;

/**
 * The names in `defaults` match the other keys of this object, so change both together.
 */
export const CheckboxMetricsConfig = {
  defaults: ['size', 'isChecked', 'verticalAlign', 'isDisabled', 'variant'],
  size: 'medium',
  isChecked: false,
  verticalAlign: 'middle',
  isDisabled: false,
  variant: 'primary',
} as const;
