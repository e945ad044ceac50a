/** The colors of each variant, for both `Link` and `Text.WithLinkInline`. */
export const linkThemeConfig = {
  primary: {
    defaultLabelColor: 'qz-color-text-default',
    defaultBorderColor: 'qz-color-border-bold',
    pressedLabelColor: 'qz-component-link-text-primary-pressed',
    pressedBorderColor: 'qz-component-link-border-primary-pressed',
  },
  primaryOnDark: {
    defaultLabelColor: 'qz-color-text-alwaysLight',
    defaultBorderColor: 'qz-color-border-alwaysLight',
    pressedLabelColor: 'qz-component-link-text-primaryOnDark-pressed',
    pressedBorderColor: 'qz-component-link-border-primaryOnDark-pressed',
  },
  inverse: {
    defaultLabelColor: 'qz-color-text-inverse',
    defaultBorderColor: 'qz-color-border-inverse',
    pressedLabelColor: 'qz-component-link-text-inverse-pressed',
    pressedBorderColor: 'qz-component-link-border-inverse-pressed',
  },
} as const;

/**
 * Follows the keys of the object above, so a new variant there is accepted here at once.
 */
export type LinkVariant = keyof typeof linkThemeConfig;

/**
 * Returns a key and not a color, so the caller picks the variant first. The inferred type keeps
 * the two exact keys; a plain `string` could not index the variant's colors.
 */
export const getLinkColor = (isPressed: boolean) =>
  isPressed ? 'pressedLabelColor' : 'defaultLabelColor';

/**
 * For a pressed link of the variant `primary`, this key leads to
 * `qz-component-link-border-primary-pressed`.
 */
export const getLinkBorderColor = (isPressed: boolean) =>
  isPressed ? 'pressedBorderColor' : 'defaultBorderColor';
