/*
 * Gives each Apple product its display name; a product without one is a type error.
 */
import type { AppleProduct } from './AppleProduct';

export const PRODUCT_TO_LABEL_MAP: Readonly<Record<AppleProduct, string>> = {
  appleCard: 'Apple Card',
  appleSavings: 'Apple Savings',
};
