/**
 * Maps style roles to design token names for a date selector and a container, with `as const`
 * keeping each token a literal type rather than a plain string.
 */
export const dateSelectorL2StyleConfig = {
  arrowColor: 'qz-color-icon-default',
  boxColor: 'qz-component-input-fill-default',
  disabledArrowColor: 'qz-color-icon-disabled',
  iconColor: 'qz-color-icon-default',
  labelColor: 'qz-color-text-default',
  rowColor: 'qz-component-input-fill-default',
} as const;

export const containerL2StyleConfig = {
  boxBackgroundColor: 'qz-color-surface-subtle',
  datePickerBackgroundColor: 'qz-color-fill-default',
  boxShadow: 'card',
} as const;
