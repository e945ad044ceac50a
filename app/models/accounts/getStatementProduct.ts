import type { AppleProduct } from './AppleProduct';
import { SOURCE_TO_PRODUCT_MAP } from './SOURCE_TO_PRODUCT_MAP';

/** The product whose statements fill an account of this source; none where a bank does that. */
export const getStatementProduct = (source: string): AppleProduct | undefined =>
  Object.entries(SOURCE_TO_PRODUCT_MAP).find(([key]) => key === source)?.[1];
