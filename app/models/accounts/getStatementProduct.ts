import type { AppleProduct } from './AppleProduct';
import { SOURCE_TO_PRODUCT_MAP } from './SOURCE_TO_PRODUCT_MAP';

/**
 * Returns the Apple product whose statements the user uploads to accounts with this `source`.
 * Returns undefined for other sources.
 */
export const getStatementProduct = (source: string): AppleProduct | undefined =>
  Object.entries(SOURCE_TO_PRODUCT_MAP).find(([key]) => key === source)?.[1];
