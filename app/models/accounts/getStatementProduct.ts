import type { AppleProduct } from './AppleProduct';
import { SOURCE_TO_PRODUCT_MAP } from './SOURCE_TO_PRODUCT_MAP';

/**
 * Returns the product whose uploaded statements fill an account with this source. Returns undefined
 * for accounts without statements.
 */
export const getStatementProduct = (source: string): AppleProduct | undefined =>
  Object.entries(SOURCE_TO_PRODUCT_MAP).find(([key]) => key === source)?.[1];
