/*
 * Lets the user search for a category and pick one to budget for. The categories come from the
 * parent, and the search text and the picked row are local state. While loading, a skeleton stands
 * in for the list; after that, a search shows flat matches with an offer to create the category,
 * and no search shows the grouped list. Picking a row closes the modal and then opens the budget
 * editor.
 */
import { useState } from 'react';
import {
  Box,
  ContentRow,
  HeaderSearchInput,
  ScrollBox,
  SectionHeader,
  SkeletonScreen,
} from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import type { BudgetCategory } from '~/models/budget/EditableBudgetPlan';
import { navigateToAddCategoryBudgetItem } from '~/navigation/helpers/budget/budgetEditors';
import type { AddCategoryBudgetParams } from '~/navigation/helpers/budget/budgetParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { useAddBudgetCategoryList } from './useAddBudgetCategoryList';

interface Props extends AddCategoryBudgetParams {
  categoryListData: ReturnType<typeof useAddBudgetCategoryList>;
}

/**
 * What remains in opened are the parameters the modal was opened with, which pick passes on to the
 * editor.
 */
export function AddBudgetCategoryList({ categoryListData, ...opened }: Props) {
  const closeModal = useCloseModal();
  const { categories, recommended, other, hasRecommendedCategories, fetching } = categoryListData;
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal: true });
  const [query, setQuery] = useState<string | null>(null);
  // Set on the first pick and not cleared afterwards, so the spinner stays on that row while the
  // modal closes.
  const [pickedId, setPickedId] = useState<string | null>(null);
  // A query of only spaces becomes empty and counts as no search.
  const searchText = query?.trim() ?? '';

  const pick = async (transactionCategory: BudgetCategory): Promise<void> => {
    // Ignores further presses while the modal is closing, which would otherwise open a second
    // editor.
    if (pickedId) return;
    setPickedId(transactionCategory.id);
    // The editor opens only after the modal has closed, so the two navigation steps do not
    // overlap.
    await closeModal();
    navigateToAddCategoryBudgetItem({ ...opened, transactionCategory });
  };

  // The last row of a group gets no border: in a group of three, rows 0 and 1 have one. A category
  // without an average is shown with an average of 0.
  const rows = (group: readonly BudgetCategory[]) =>
    group.map((category, index) => (
      <ContentRow
        key={category.id}
        icon={getCategoryIcon(category.iconKey, category.colors.base)}
        label={category.label}
        description={`${formatWholeAmount(category.average3MonthSpend ?? 0)} Average`}
        indicator="chevronRight"
        spinner={category.id === pickedId ? { variant: 'primary' } : null}
        border={index < group.length - 1}
        onPress={() => void pick(category)}
      />
    ));

  const list = () => {
    if (fetching) return <SkeletonScreen.AddBudgetBottomSheet />;
    if (searchText) {
      // Both sides are lowered, so " COF " finds "Coffee". The offer to create a category keeps
      // the user's own capitals.
      const wanted = searchText.toLowerCase();
      return (
        <>
          {rows(categories.filter(({ label }) => label.toLowerCase().includes(wanted)))}
          <ContentRow
            icon="add"
            label={`Create "${searchText}" category`}
            border
            onPress={() => handleCreateCategory(searchText)}
          />
        </>
      );
    }
    // Without recently used categories there is nothing to set apart, so the list needs no
    // headings.
    if (!hasRecommendedCategories) return rows(categories);
    return (
      <>
        <SectionHeader variant="primary" label="Recently used" />
        {rows(recommended)}
        {other.length > 0 && <SectionHeader variant="primary" label="Other" />}
        {rows(other)}
      </>
    );
  };

  return (
    <>
      <Box ph={2} pb={2}>
        <HeaderSearchInput placeholder="Search categories" onQueryChange={setQuery} />
      </Box>
      <ScrollBox flex={1} keyboardShouldPersistTaps="handled">
        {list()}
      </ScrollBox>
    </>
  );
}
