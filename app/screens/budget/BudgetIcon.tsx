/*
 * Draws the budget pictogram, 160 units in size by default.
 */
import { Pictogram } from '~/component-library';

export const BudgetIcon = ({ size = 160 }: { size?: number }) => (
  <Pictogram name="budgetPlan" size={size} />
);
