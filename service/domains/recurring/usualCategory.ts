import { categoryId } from '../categories/standardCategories.ts';
import { SUBSCRIPTION_TYPES } from './monthlySums.ts';

/** Where a bill by hand is filed until the user says otherwise. */
export const usualCategory = (type: string): string =>
  categoryId(SUBSCRIPTION_TYPES.includes(type) ? 'entertainment_recreation' : 'bills_utilities');
