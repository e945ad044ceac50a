import type { TransactionCategoryType } from '~/graphql/schema.generated';
import { getCategoryWithCategoryTypeSections } from './getCategoryWithCategoryTypeSections';

const category = (label: string, categoryType: TransactionCategoryType) => ({
  id: label,
  label,
  categoryType,
});

const pets = category('Pets', 'expense');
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

const BY_TYPE = [['Expenses', 'Éclairs', 'Fees', 'Pets'], ['Earnings', 'Income'], ['Ignored']];

test('categories stand by type and name, without those that nobody can choose', () => {
  expect(list(CATEGORIES)).toEqual(BY_TYPE);
});

test.each([
  ['while it is looked for', { fetchingAIRecommendation: true }, 'loader-row'],
  ['when there is one', { aiRecommendedCategory: pets }, 'Pets'],
  ['when there is none', { aiRecommendedCategory: null }, 'none-row'],
])('a recommendation has one row in front %s', (_, options, row) => {
  expect(list(CATEGORIES, { hasAiRecommendedCategory: true, ...options })).toEqual([
    ['Recommended', row],
    ...BY_TYPE,
  ]);
});
