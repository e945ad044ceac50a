/*
 * Shows the card with a month's category budgets, followed by one row for the spending that has no
 * budget of its own. The viewer fragment supplies the plan, and the plan supplies both the budget
 * items and the "Everything Else" item. This component holds the open state, because the row that
 * toggles it and the list that it reveals are siblings. The title offers a link for adding budgets
 * only if the month is the current one.
 */
import { memo, useState } from 'react';
import { Card, CardTitle } from '~/component-library';
import { useBudgetMonth } from '~/components/budget/useBudgetMonth';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import { isInThisMonth } from '~/models/budget/budgetPeriods';
import { readEditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { navigateToAddCategoryBudgets } from '~/navigation/helpers/budget/budgetEditors';
import { CategoryBudgetItems } from './CategoryBudgetItems';
import {
  HandleAddBudgetViewerFragmentDoc as AddDocument,
  BudgetExperienceCategoryBudgetsViewerFragmentDoc as Document,
} from './CategoryBudgets.generated';
import { EverythingElseCategories } from './EverythingElseCategories';
import { EverythingElseRow } from './EverythingElseRow';

/**
 * Builds the press handler. The plan is read at the press, not during the render, and if
 * `readEditableBudgetPlan` returns nothing, the press does nothing.
 */
const useHandleAddBudget =
  ({ fragment }: { fragment: FragmentType<typeof AddDocument> }) =>
  (): void => {
    const budgetPlan = readEditableBudgetPlan(
      getFragment(AddDocument, fragment).handleAddBudgetBudgetPlan,
    );
    const source = AddEditCategoryBudgetSource.BudgetExperienceV2;
    if (budgetPlan) void navigateToAddCategoryBudgets({ budgetPlan, source });
  };

export const MemoizedCategoryBudgets = memo(function CategoryBudgets(props: {
  fragment: FragmentType<typeof Document>;
}) {
  const viewer = getFragment(Document, props.fragment);
  // Also switches the card's title and the wording of the rows.
  const isPastMonth = !isInThisMonth(useBudgetMonth().interval.start);
  const addBudget = useHandleAddBudget({ fragment: viewer });
  // Holds what the user last chose. `isOpen` below is what counts for display: with a single
  // category, a press stores false, but the row stays open.
  const [isOpened, setIsOpened] = useState(false);

  const plan = viewer.categoryBudgetsBudgetPlan;
  const rest = plan?.everythingElseBudgetItem;
  // Without a plan or an "Everything Else" item this is empty, which keeps `isOpen` false and the
  // list hidden.
  const categories = rest?.everythingElseCategories ?? [];
  // The closed row shows only category icons. If there is just one category, the row stays open, so
  // that the user sees its name.
  const isOpen = categories.length === 1 || (isOpened && categories.length > 0);

  return (
    <Card
      testID="category-budgets"
      title={
        isPastMonth ? (
          <CardTitle title="Spending Budgets" />
        ) : (
          <CardTitle
            title="Category Budgets"
            rightContent="link"
            label="Add Budget"
            onPress={addBudget}
          />
        )
      }
    >
      <CategoryBudgetItems fragment={plan} isPastMonth={isPastMonth} />
      {rest?.amount != null && rest.amount_spent != null && (
        <EverythingElseRow
          toggleEverythingElse={() => categories.length > 0 && setIsOpened(!isOpen)}
          everythingElseBudgetAmount={rest.amount}
          everythingElseAmountSpent={rest.amount_spent}
          showEverythingElse={isOpen}
          isPastMonth={isPastMonth}
          everythingElseCategoriesFragment={categories}
        />
      )}
      {isOpen && <EverythingElseCategories everythingElseCategoriesFragment={categories} />}
    </Card>
  );
});
