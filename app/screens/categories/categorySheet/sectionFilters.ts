/*
 * Defines the filter chips. Each value other than `all` must equal a section key, because the list
 * compares the two to choose its section.
 */
import type { CategorySection } from '~/models/categories/getCategoryWithCategoryTypeSections';

export type SectionFilter = 'all' | CategorySection<unknown>['key'];

/** The filter buttons above the list of categories. */
export const sectionFilters: readonly { label: string; value: SectionFilter }[] = [
  { label: 'All', value: 'all' },
  { label: 'Expenses', value: 'expense' },
  { label: 'Earnings', value: 'earning' },
  { label: 'Ignored', value: 'ignored' },
];
