/**
 * Holds the default styles that a footer's variant gives to its border, texts and controls. The
 * keys also define the type of the variant.
 */
export const screenFooterVariantConfig = {
  primary: {
    border: 'qz-color-border-default',
    topButton: 'primary',
    bottomButton: 'secondary',
    link: 'primary',
    checkbox: 'primary',
    content: 'qz-color-text-subtle',
    inlineLinks: 'primary',
  },
  alwaysLight: {
    border: 'qz-color-border-alwaysLight',
    topButton: 'primaryOnDark',
    bottomButton: 'secondaryOnDark',
    link: 'primaryOnDark',
    checkbox: 'primaryOnDark',
    content: 'qz-color-text-alwaysLight',
    inlineLinks: 'primaryOnDark',
  },
} as const;

export type ScreenFooterVariant = keyof typeof screenFooterVariantConfig;

/**
 * These values repeat the parameter defaults of ScreenFooter, so a change to one has to be made in
 * the other too.
 */
export const ScreenFooterMetricsConfig = {
  defaults: ['variant', 'backgroundColor', 'hasBorder', 'hasRoundedCorners'],
  variant: 'primary',
  backgroundColor: 'qz-color-surface-default',
  hasBorder: false,
  hasRoundedCorners: false,
} as const;
