/*
 * Shows the spending budget as a card that unfolds into its category budgets. Closed, it shows a
 * stack of category icons; open, it lists one editable row per category, then the row for
 * everything else and a button to add a budget. The totals, rows and handlers come ready-made in
 * spendingData, so this code only arranges them and tracks the toggling.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Card, ContentRowExpandable } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import type { ManageBudgetUIData } from '~/components/budget/manage/getManageBudgetUIData';
import { CategoryIconStack } from '../CategoryIconStack';
import { PencilRow } from './PencilRow';
import { useAccessibleBudgetLabel } from './useAccessibleBudgetLabel';

type SpendingData = ManageBudgetUIData['spendingData'];

/**
 * Without icons this yields false, which React renders as nothing, so no empty margin is left
 * behind. The count appears only for a remainder above 1: 3 gives "+3".
 */
const SpendingIconStack = ({ iconStackData }: Pick<SpendingData, 'iconStackData'>) =>
  iconStackData.categoryIcons.length > 0 && (
    <Box ml={8} mb={2}>
      <CategoryIconStack
        icons={iconStackData.categoryIcons}
        count={iconStackData.remainderCount > 1 ? `+${iconStackData.remainderCount}` : undefined}
        fill="qz-color-fill-alwaysLight"
      />
    </Box>
  );

/**
 * The budget's own fields fill the label and amounts of the row. The icon, border and onEdit come
 * after the spread, so they win over fields of the same name.
 */
const SpendingBudgetRow = (budget: SpendingData['spendingBudgets'][number]) => (
  <PencilRow
    {...budget}
    icon={getCategoryIcon(budget.iconType, budget.iconColor)}
    border
    onEdit={budget.handleEditCategoryBudget}
  />
);

/**
 * With no category budgets the card starts open, so the button for adding the first one is visible
 * at once.
 */
export function SpendingRow({ spendingData }: { spendingData: SpendingData }) {
  const { amountBudgetedText, amountLastMonthText, spendingBudgets, everythingElse } = spendingData;
  // Only the label is taken from this. The row sets its own hint, because pressing it unfolds the
  // card instead of opening an editor.
  const spoken = useAccessibleBudgetLabel('Spending', amountBudgetedText, amountLastMonthText);

  return (
    <Card>
      <ContentRowExpandable
        icon="wallet"
        label="Spending"
        value={amountBudgetedText}
        description={amountLastMonthText}
        accessibilityLabel={spoken.accessibilityLabel}
        accessibilityHint="Press to review your spending budgets"
        isOpenByDefault={spendingBudgets.length === 0}
        onToggleOpen={(isOpen) =>
          trackEvent(
            `Manage Budget Interaction - Spending Row ${isOpen ? 'Expanded' : 'Collapsed'}`,
          )
        }
        onCloseChildren={<SpendingIconStack iconStackData={spendingData.iconStackData} />}
      >
        <Box
          mh={0.5}
          mb={0.5}
          backgroundColor="qz-color-surface-subtle"
          borderRadius={{
            bottomLeft: 'qz-dimension-border-radius-large',
            bottomRight: 'qz-dimension-border-radius-large',
          }}
        >
          {spendingBudgets.map((budget) => (
            <SpendingBudgetRow key={budget.id} {...budget} />
          ))}
          <PencilRow
            {...everythingElse}
            icon={getCategoryIcon('everythingElse', 'spendingEverythingElse')}
            label="Everything Else"
            onEdit={everythingElse.handleEditEverythingElseBudget}
          />
          <Box p={2} pt={1}>
            <Button
              variant="secondary"
              width="full-width"
              iconLeft="add"
              label="Add a Budget"
              onPress={spendingData.handleAddCategoryBudget}
            />
          </Box>
        </Box>
      </ContentRowExpandable>
    </Card>
  );
}
