import type { AppleProduct } from './AppleProduct';

/** Maps a connection’s source to the product whose statements the user uploads. */
export const SOURCE_TO_PRODUCT_MAP = {
  applecard_csv: 'appleCard',
  applesavings_csv: 'appleSavings',
} as const satisfies Record<string, AppleProduct>;
