/*
 * Arranges categories for a sectioned list in which the user picks one. Each entry of `SECTIONS`
 * collects the categories of its type, and a recommendation can be put in front as a section with
 * a single row. Where no recommended category can be shown, a placeholder row with a fixed id
 * takes its place.
 */
import type { TransactionCategoryType } from '~/graphql/schema.generated';

interface Category {
  label: string;
  categoryType: TransactionCategoryType;
}

/**
 * The row of the “Recommended” section while the recommendation is loading, or if there is none.
 */
export interface PlaceholderRow {
  type: 'loader' | 'none';
  id: 'loader-row' | 'none-row';
}

export interface CategorySection<Row> {
  key: 'ai-recommendation' | 'expense' | 'earning' | 'ignored';
  title: string;
  data: Row[];
}

interface Recommendation<Row> {
  hasAiRecommendedCategory?: boolean;
  aiRecommendedCategory?: Row | null | undefined;
  fetchingAIRecommendation?: boolean;
}

const SECTIONS = [
  { key: 'expense', title: 'Expenses' },
  { key: 'earning', title: 'Earnings' },
  { key: 'ignored', title: 'Ignored' },
] as const;

const LOADER_ROW: PlaceholderRow = { type: 'loader', id: 'loader-row' };
const EMPTY_ROW: PlaceholderRow = { type: 'none', id: 'none-row' };

/** Groups the categories by type. The “Recommended” section, if requested, comes first. */
export function getCategoryWithCategoryTypeSections<Row extends Category>(
  categories: readonly Row[],
  {
    hasAiRecommendedCategory = false,
    aiRecommendedCategory,
    fetchingAIRecommendation = false,
  }: Recommendation<Row> = {},
): CategorySection<Row | PlaceholderRow>[] {
  // Categories whose type matches no key are left out, while a section without categories remains
  // with empty data. The input array is not changed.
  const sections: CategorySection<Row | PlaceholderRow>[] = SECTIONS.map((section) => ({
    ...section,
    data: categories
      .filter(({ categoryType }) => categoryType === section.key)
      .toSorted((one, other) => one.label.localeCompare(other.label)),
  }));
  if (!hasAiRecommendedCategory) return sections;
  // Loading takes precedence, so a recommendation that is already present is hidden until the
  // loading ends.
  const recommended = fetchingAIRecommendation ? LOADER_ROW : (aiRecommendedCategory ?? EMPTY_ROW);
  return [{ key: 'ai-recommendation', title: 'Recommended', data: [recommended] }, ...sections];
}
