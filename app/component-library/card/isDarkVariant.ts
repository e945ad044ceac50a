/**
 * Lists the variants that count as dark; anything else, including undefined, does not.
 */
const DARK_VARIANTS: readonly unknown[] = ['primaryOnDark', 'secondaryOnDark'];

export const isDarkVariant = (variant: unknown): boolean => DARK_VARIANTS.includes(variant);
