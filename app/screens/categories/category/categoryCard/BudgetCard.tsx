/*
 * Draws the budget card of a category: a progress ring, the amount left, a link for editing and a
 * sentence about the budget. The plan fragment is unwrapped first, and `useBudgetCard` then
 * combines it with the budget and the shown range into texts and amounts. `useManageBudgetUI`
 * supplies the separate way to edit the bills budget.
 */
import { Box, Card, Link, ProgressRingCategory, Row, Text } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { ShownBudget } from '~/models/budget/categoryBudgetStanding';
import { useManageBudgetUI } from '~/components/budget/manage/useManageBudgetUI';
import { OverBudgetIcon } from '~/components/budget/OverBudgetIcon';
import { BudgetCard_BudgetPlanFragmentDoc as PlanDocument } from './BudgetCard_budgetPlan.generated';
import { BudgetCardContent } from './BudgetCardContent';
import { type ShownRange, useBudgetCard } from './useBudgetCard';

interface Props extends ShownRange {
  budgetPlan: FragmentType<typeof PlanDocument> | null | undefined;
  budgetItem: ShownBudget;
  transactionCategoryIconKey: string;
  transactionCategoryColors: { base: string };
  conversionScreen: string;
}

/**
 * Compares the spending of a category with its budget. For bills, pass `'bills'` as `budgetItem`,
 * because the plan stores their budget separately.
 */
export function BudgetCard({
  budgetPlan: fragment,
  transactionCategoryIconKey,
  transactionCategoryColors,
  conversionScreen,
  ...shown
}: Props) {
  const budgetPlan = getFragment(PlanDocument, fragment);
  const { uiData } = useManageBudgetUI(conversionScreen);
  // `shown` holds the remaining props, which are the budget, the time period and the filters.
  const { budgetCardProps, openEditBudgetSheet } = useBudgetCard({ ...shown, budgetPlan });
  const { contentProps, leftForSpendProps: left } = budgetCardProps;

  // Bills have no item of their own in the plan, so they use their own editor, and only if there
  // is a plan. Other budgets open the item editor even while `uiData` is missing; the savings flag
  // is then `undefined`.
  const edit = (): void => {
    if (shown.budgetItem !== 'bills') openEditBudgetSheet(uiData?.isSavingsInBudgetsBudget);
    else if (budgetPlan) uiData?.billsData.handleEditBillsBudget();
  };

  // The warning icon appears from a proportion of 1, so a budget that is used up exactly already
  // gets it.
  return (
    <Card>
      <Box p={2} gap={2}>
        <Row alignItems="center" gap={2}>
          <Box>
            <ProgressRingCategory
              size="medium"
              progress={left.spentProportion}
              category={transactionCategoryIconKey}
              categoryColor={transactionCategoryColors.base}
            />
            {left.spentProportion >= 1 && (
              <OverBudgetIcon
                size="medium"
                color="qz-color-fill-semantic-metricWarning"
                top={2}
                right={2}
              />
            )}
          </Box>
          <Box flex={1}>
            <Text.LabelSmall>{left.headingText}</Text.LabelSmall>
            <Text.HeadingSmall color={left.color}>{left.amountText}</Text.HeadingSmall>
          </Box>
          {left.shouldShowEditBudget && <Link label="Edit Budget" onPress={edit} />}
        </Row>
        <BudgetCardContent
          isPastInterval={contentProps.isPastInterval}
          usedAmount={contentProps.amountSpent}
          budgetAmount={contentProps.budgetAmount}
        />
      </Box>
    </Card>
  );
}
