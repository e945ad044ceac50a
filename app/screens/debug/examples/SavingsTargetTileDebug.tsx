/*
 * Previews the projected savings tile in a set of named cases. Each case is a complete fragment
 * made when the module loads, so selecting a name swaps the whole fragment rather than one number.
 * The names are labels for the field: the tile gets just the numbers.
 */
import { ProjectedSavingsTargetTileContainer } from '~/components/budget/savings/ProjectedSavingsTargetTileContainer';
import { SavingsTargetTileFragmentFragmentDoc } from '~/components/budget/savings/savingsTiles.generated';
import { makeFragmentData } from '~/graphql/makeFragmentData';
import { forDebugUsers } from '../blocks/forDebugUsers';
import { ExamplePage } from './ExamplePage';
import { useScenario } from './useScenario';

/**
 * The five numbers share one type, so a swapped pair still compiles. Keep to the order of the
 * parameters.
 */
const viewer = (
  past30DaysSpend: number,
  income: number,
  target: number,
  amountSpent: number,
  amountBudgeted: number,
) =>
  makeFragmentData(
    {
      id: 'sample',
      past30DaysSpend,
      budgetPlan: {
        id: 'fake',
        custom_income: income,
        savings_target: target,
        amountSpent,
        amountBudgeted,
        billsAndUtilitiesBudgetItem: null,
      },
    },
    SavingsTargetTileFragmentFragmentDoc,
  );

/**
 * The last three cases share an income of 40_000 and a target of -20_000. Spending 70_000 leaves
 * -30_000, which misses the target and exceeds the budget of 60_000. Spending 65_000 leaves
 * -25_000, which misses the target within a budget of 70_000. Spending 50_000 leaves -10_000,
 * which is better than the target.
 */
const SCENARIOS = Object.entries({
  'Positive Target Super Saver': viewer(0, 42_000, 28_000, 0, 14_000),
  'Positive Target On Track': viewer(0, 28_000, 28_000, 0, 500_000),
  'Positive Target At Risk Spend Remaining': viewer(0, 14_000, 28_000, 0, 500_000),
  'Positive Target At Risk Over Spending': viewer(50_000, 14_000, 0, 24_000, 20_000),
  'Positive Target At Risk Time Remaining': viewer(0, 14_000, 28_000, 24_000, 500_000),
  'Zero Target Over Spending': viewer(0, 10_000, 0, 30_000, 20_000),
  'Zero Target Under Spending': viewer(0, 10_000, 0, 30_000, 500_000),
  'Zero Target On Track': viewer(0, 44_000, 0, 30_000, 500_000),
  'Negative Target Over Spending': viewer(0, 40_000, -20_000, 70_000, 60_000),
  'Negative Target Under Spending': viewer(0, 40_000, -20_000, 65_000, 70_000),
  'Negative Target On Track': viewer(0, 40_000, -20_000, 50_000, 70_000),
});

export const SavingsTargetTileDebug = forDebugUsers(function SavingsTargetTileDebug() {
  const [fragment, field] = useScenario('Prop Options', SCENARIOS);
  return (
    <ExamplePage>
      <ProjectedSavingsTargetTileContainer fragment={fragment} />
      {field}
    </ExamplePage>
  );
});
