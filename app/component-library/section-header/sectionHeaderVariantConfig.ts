/**
 * Gives each section header variant its color tokens for the background, label, description and
 * icon. `SectionHeader` picks an entry through its `variant` prop and uses `primary` by default.
 * The type of that prop comes from the keys here, so a new entry is a valid variant at once. Each
 * entry needs the same four fields, because the header reads them without a check. `as const`
 * keeps the tokens as literal types instead of plain strings.
 */
export const sectionHeaderVariantConfig = {
  primary: {
    background: 'qz-component-sectionHeader-fill-primary',
    label: 'qz-color-text-default',
    description: 'qz-component-sectionHeader-text-description',
    icon: 'qz-color-icon-default',
  },
  primaryOnDark: {
    background: 'qz-component-sectionHeader-fill-primaryOnDark',
    label: 'qz-color-text-alwaysLight',
    description: 'qz-color-text-alwaysLight-subtle',
    icon: 'qz-color-icon-alwaysLight',
  },
  informational: {
    background: 'qz-component-sectionHeader-fill-info',
    label: 'qz-component-sectionHeader-text-info',
    description: 'qz-component-sectionHeader-text-description',
    icon: 'qz-component-sectionHeader-icon-info',
  },
  success: {
    background: 'qz-component-sectionHeader-fill-success',
    label: 'qz-component-sectionHeader-text-success',
    description: 'qz-component-sectionHeader-text-description',
    icon: 'qz-component-sectionHeader-icon-success',
  },
  systemWarning: {
    background: 'qz-component-sectionHeader-fill-systemWarning',
    label: 'qz-component-sectionHeader-text-systemWarning',
    description: 'qz-component-sectionHeader-text-description',
    icon: 'qz-component-sectionHeader-icon-systemWarning',
  },
  metricWarning: {
    background: 'qz-component-sectionHeader-fill-metricWarning',
    label: 'qz-component-sectionHeader-text-metricWarning',
    description: 'qz-component-sectionHeader-text-description',
    icon: 'qz-component-sectionHeader-icon-metricWarning',
  },
} as const;
