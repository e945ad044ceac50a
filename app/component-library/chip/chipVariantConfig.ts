/**
 * Maps each chip variant to the color names of its text, background and icons. `ChipContent` looks
 * up one entry and passes the names on to its elements; the icon color applies to the left and the
 * right icon, but not to a logo. An entry needs all three names, because the lookup has no
 * fallback for a single color.
 */
export const chipVariantConfig = {
  primary: {
    text: 'qz-color-text-inverse',
    background: 'qz-component-chip-fill-primary',
    icon: 'qz-color-icon-inverse',
  },
  primaryOnDark: {
    text: 'qz-color-text-alwaysDark',
    background: 'qz-color-fill-alwaysLight',
    icon: 'qz-color-icon-alwaysDark',
  },
  secondary: {
    text: 'qz-color-text-default',
    background: 'qz-component-chip-fill-secondary',
    icon: 'qz-color-icon-default',
  },
  secondaryOnDark: {
    text: 'qz-color-text-alwaysLight',
    background: 'qz-color-fill-translucent',
    icon: 'qz-color-icon-alwaysLight',
  },
  success: {
    text: 'qz-color-text-alwaysLight',
    background: 'qz-color-fill-semantic-success',
    icon: 'qz-color-icon-alwaysLight',
  },
  successLight: {
    text: 'qz-color-text-alwaysDark',
    background: 'qz-color-fill-semantic-success-subtle',
    icon: 'qz-component-chip-icon-successLight',
  },
  metricWarning: {
    text: 'qz-color-text-alwaysLight',
    background: 'qz-color-fill-semantic-metricWarning',
    icon: 'qz-color-icon-alwaysLight',
  },
  metricWarningLight: {
    text: 'qz-color-text-alwaysDark',
    background: 'qz-color-fill-semantic-metricWarning-subtle',
    icon: 'qz-component-chip-icon-metricWarningLight',
  },
  systemWarning: {
    text: 'qz-color-text-alwaysDark',
    background: 'qz-component-chip-fill-systemWarning',
    icon: 'qz-color-icon-alwaysDark',
  },
  systemWarningLight: {
    text: 'qz-color-text-alwaysDark',
    background: 'qz-color-fill-semantic-systemWarning-subtle',
    icon: 'qz-component-chip-icon-systemWarningLight',
  },
  informational: {
    text: 'qz-color-text-alwaysLight',
    background: 'qz-color-fill-semantic-info',
    icon: 'qz-color-icon-alwaysLight',
  },
  informationalLight: {
    text: 'qz-color-text-alwaysDark',
    background: 'qz-color-fill-semantic-info-subtle',
    icon: 'qz-component-chip-icon-infoLight',
  },
} as const;

/**
 * Derived from the keys above, so adding or removing an entry also changes which values the
 * `variant` prop of a chip accepts.
 */
export type ChipVariant = keyof typeof chipVariantConfig;
