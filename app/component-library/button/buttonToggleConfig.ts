/**
 * Holds the colors of the track and its options for each variant of `ButtonToggle`, whose
 * `variant` prop takes its names from these keys. Selected options have their own text, fill,
 * border and shadow; `primaryOnDark` marks the selection by fill and text color alone.
 */
export const buttonToggleConfig = {
  primary: {
    backgroundTrack: 'qz-color-fill-subtle',
    trackBorderColor: 'qz-component-buttonToggle-border-primary',
    optionTextColor: 'qz-color-text-subtle',
    optionBorderColor: 'qz-color-border-default',
    optionTextColorSelected: 'qz-color-text-default',
    optionBackgroundSelected: 'qz-color-fill-default',
    optionShadow: 'shadow03',
  },
  primaryOnDark: {
    backgroundTrack: 'qz-color-fill-translucent',
    trackBorderColor: 'transparent',
    optionTextColor: 'qz-color-text-alwaysLight',
    optionBorderColor: 'transparent',
    optionTextColorSelected: 'qz-color-text-alwaysDark',
    optionBackgroundSelected: 'qz-color-fill-alwaysLight',
    optionShadow: undefined,
  },
} as const;

export const ButtonToggleMetricsConfig = {
  defaults: ['isFullWidth', 'isSelected', 'size'],
  isFullWidth: true,
  isSelected: false,
  size: 'large',
} as const;
