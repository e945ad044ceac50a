/*
 * Draws a category's progress ring and, once the spending exceeds the budget, a warning icon at
 * its corner.
 */
import { Box, ProgressRingCategory } from '~/component-library';
import { OverBudgetIcon } from '~/components/budget/OverBudgetIcon';

interface Props {
  category: string;
  color: string;
  budget: number;
  spent: number;
}

export function BudgetRing({ category, color, budget, spent }: Props) {
  // The minimum divisor of 1 prevents a division by zero: 0 spent of 0 gives 0, not NaN.
  // Overspending passes 1, so 15000 of 10000 gives 1.5.
  const progress = spent / Math.max(budget, 1);
  return (
    <Box>
      <ProgressRingCategory
        size="small"
        category={category}
        categoryColor={color}
        progress={progress}
      />
      {spent > budget && (
        <OverBudgetIcon color="qz-color-fill-semantic-metricWarning" top={-2} right={-2} />
      )}
    </Box>
  );
}
