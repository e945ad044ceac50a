/*
 * Checks how categories are grouped into titled sections, and what the “Recommended” section holds
 * in its three states. The expected values are reduced to titles and row ids to keep them
 * readable.
 */
import type { TransactionCategoryType } from '~/graphql/schema.generated';
import { getCategoryWithCategoryTypeSections } from './getCategoryWithCategoryTypeSections';

const category = (label: string, categoryType: TransactionCategoryType) => ({
  id: label,
  label,
  categoryType,
});

const pets = category('Pets', 'expense');
/**
 * “Éclairs” is here for the sorting: by character code it would come after “Pets”, but by language
 * rules it comes first. The last two categories have types without a section.
 */
const CATEGORIES = [
  category('Income', 'earning'),
  pets,
  category('Éclairs', 'expense'),
  category('Fees', 'expense'),
  category('Uncategorized', 'no_category_type'),
  category('Rainy day', 'saving'),
];

const list = (...args: Parameters<typeof getCategoryWithCategoryTypeSections>) =>
  getCategoryWithCategoryTypeSections(...args).map(({ title, data }) => [
    title,
    ...data.map((row) => ('id' in row ? row.id : row.label)),
  ]);

/**
 * “Ignored” stays in the result although it has no rows.
 */
const BY_TYPE = [['Expenses', 'Éclairs', 'Fees', 'Pets'], ['Earnings', 'Income'], ['Ignored']];

test('categories are sorted by type and name, without those that the user cannot choose', () => {
  expect(list(CATEGORIES)).toEqual(BY_TYPE);
});

test.each([
  ['while the recommendation is loading', { fetchingAIRecommendation: true }, 'loader-row'],
  ['when there is a recommendation', { aiRecommendedCategory: pets }, 'Pets'],
  ['when there is no recommendation', { aiRecommendedCategory: null }, 'none-row'],
])('the “Recommended” section comes first and has one row %s', (_, options, row) => {
  expect(list(CATEGORIES, { hasAiRecommendedCategory: true, ...options })).toEqual([
    ['Recommended', row],
    ...BY_TYPE,
  ]);
});
