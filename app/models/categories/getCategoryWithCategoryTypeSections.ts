import type { TransactionCategoryType } from '~/graphql/schema.generated';

interface Category {
  label: string;
  categoryType: TransactionCategoryType;
}

/** Stands in the recommended section while there is nothing to recommend. */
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

// The other types can't be chosen by hand.
const SECTIONS = [
  { key: 'expense', title: 'Expenses' },
  { key: 'earning', title: 'Earnings' },
  { key: 'ignored', title: 'Ignored' },
] as const;

const LOADER_ROW: PlaceholderRow = { type: 'loader', id: 'loader-row' };
const EMPTY_ROW: PlaceholderRow = { type: 'none', id: 'none-row' };

/** The categories by what they do to a budget, behind what is recommended. */
export function getCategoryWithCategoryTypeSections<Row extends Category>(
  categories: readonly Row[],
  {
    hasAiRecommendedCategory = false,
    aiRecommendedCategory,
    fetchingAIRecommendation = false,
  }: Recommendation<Row> = {},
): CategorySection<Row | PlaceholderRow>[] {
  const sections: CategorySection<Row | PlaceholderRow>[] = SECTIONS.map((section) => ({
    ...section,
    data: categories
      .filter(({ categoryType }) => categoryType === section.key)
      .toSorted((one, other) => one.label.localeCompare(other.label)),
  }));
  if (!hasAiRecommendedCategory) return sections;
  const recommended = fetchingAIRecommendation ? LOADER_ROW : (aiRecommendedCategory ?? EMPTY_ROW);
  return [{ key: 'ai-recommendation', title: 'Recommended', data: [recommended] }, ...sections];
}
