/*
 * Lets the user choose the categories to filter by. `useFilterTransactionsByCategory` owns the
 * selection and the closing of the screen, while the component loads the categories and connects
 * both to the list. The loaded categories feed `useSections` for the rows, and their ids and count
 * feed Select All.
 */
import { useCallback } from 'react';
import { Box, ScreenLoader, SectionHeader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { ChooseButtonFooter } from '../ChooseButtonFooter';
import type { FilterScreenProps } from '../FilterScreenProps';
import { SelectionList } from '../SelectionList';
import { useHeaderTitle } from '../useHeaderTitle';
import { CategoryRow } from './CategoryRow';
import {
  TransactionsListCategoriesDocument,
  type TransactionsListCategoriesQuery,
} from './FilterTransactionsByCategory.generated';
import {
  type CategoryFilterParams,
  useFilterTransactionsByCategory,
} from './useFilterTransactionsByCategory';
import { useSections } from './useSections';
import { useSelectAll } from './useSelectAll';

type Category = NonNullable<
  TransactionsListCategoriesQuery['viewer']
>['transactionCategories'][number];

/**
 * The section for categories without a type has an empty title and gets a plain band instead of a
 * label.
 */
const renderHeader = (title: string) =>
  title ? (
    <SectionHeader label={title} />
  ) : (
    <Box height={12} backgroundColor="qz-color-fill-accent" />
  );

export function FilterTransactionsByCategory({
  route: { params },
  navigation,
}: FilterScreenProps<CategoryFilterParams>) {
  useHeaderTitle(navigation, 'Categories');
  const [{ data, fetching }] = useQuery({
    query: TransactionsListCategoriesDocument,
    isEssential: true,
  });
  const { categoryIds, setCategoryIds, handleClose, isDisabled } = useFilterTransactionsByCategory({
    formCategoryIds: params.categoryIds,
    updateCategoryIds: params.updateCategoryIds,
  });
  // Undefined until the query has data; the section hook, the count and `selectAll` each handle
  // that.
  const categories = data?.viewer?.transactionCategories;
  const sections = useSections<Category>(categories);
  const categoriesLength = categories?.length ?? 0;
  const { areAllSelected, buttonLabelText } = useSelectAll({
    categoryIdsLength: categoryIds.length,
    categoriesLength,
  });

  // Takes the ids from the loaded list, not from the sections. Once the counts match, the next
  // press clears the selection.
  const selectAll = useCallback(
    () => setCategoryIds(areAllSelected ? [] : (categories ?? []).map(({ id }) => id)),
    [areAllSelected, categories, setCategoryIds],
  );
  // Must list `categoryIds`, or the rows would go on showing the old selection.
  const renderRow = useCallback(
    (category: Category, hasBorder: boolean) => (
      <CategoryRow
        category={category}
        setCategoryIds={setCategoryIds}
        hasBorder={hasBorder}
        isSelected={categoryIds.includes(category.id)}
      />
    ),
    [categoryIds, setCategoryIds],
  );

  // Cannot move above the hooks, which React needs to run in the same order on each render.
  if (fetching) return <ScreenLoader loading />;
  return (
    <SelectionList
      sections={sections}
      count={categoriesLength}
      areAllSelected={areAllSelected}
      onSelectAll={selectAll}
      renderHeader={renderHeader}
      renderRow={renderRow}
    >
      <ChooseButtonFooter
        buttonLabelText={buttonLabelText}
        handleClose={handleClose}
        isDisabled={isDisabled}
        pb={6}
      />
    </SelectionList>
  );
}
