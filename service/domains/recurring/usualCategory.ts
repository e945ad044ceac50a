import { categoryId } from '../categories/standardCategories.ts';
import { SUBSCRIPTION_TYPES } from './monthlySums.ts';

/** Returns the category of a manual bill until the user chooses another. */
export const usualCategory = (type: string): string =>
  categoryId(SUBSCRIPTION_TYPES.includes(type) ? 'entertainment_recreation' : 'bills_utilities');
