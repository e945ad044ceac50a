import type { AppleProduct } from './AppleProduct';

/** The product whose statements a connection of this source is filled with. */
export const SOURCE_TO_PRODUCT_MAP = {
  applecard_csv: 'appleCard',
  applesavings_csv: 'appleSavings',
} as const satisfies Record<string, AppleProduct>;
