/*
 * Tells placeholder rows from real categories by their reserved ids.
 */
import type { PlaceholderRow } from './getCategoryWithCategoryTypeSections';

export const isPlaceholderRow = (row: { id: string }): row is PlaceholderRow =>
  row.id === 'loader-row' || row.id === 'none-row';
