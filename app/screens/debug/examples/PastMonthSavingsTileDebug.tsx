/*
 * Previews the past month's savings tile with made-up budgets. The selected scenario changes just
 * the amount spent, which goes through the fragment data into the tile, while income and target
 * stay fixed.
 */
import { PastMonthSavingsTileContainer } from '~/components/budget/savings/PastMonthSavingsTileContainer';
import { PastMonthSavingsTileFragmentFragmentDoc } from '~/components/budget/savings/savingsTiles.generated';
import { makeFragmentData } from '~/graphql/makeFragmentData';
import { forDebugUsers } from '../blocks/forDebugUsers';
import { ExamplePage } from './ExamplePage';
import { useScenario } from './useScenario';

/**
 * With income of 100_000 and a target of 28_000, spending 72_000 saves exactly the target, 68_000
 * saves 32_000, 86_000 saves 14_000, and 110_000 overspends by 10_000.
 */
const AMOUNTS_SPENT = Object.entries({
  'Super Savings': 68_000,
  'Met Target': 72_000,
  'Mild Savings': 86_000,
  'Broke Even': 100_000,
  'Over Spent': 110_000,
});

export const PastMonthSavingsTileDebug = forDebugUsers(function PastMonthSavingsTileDebug() {
  const [amountSpent, field] = useScenario('Prop Options', AMOUNTS_SPENT);
  const fragment = makeFragmentData(
    {
      id: 'sample',
      budgetPlan: {
        id: '1',
        amountSpent,
        savings_target: 28_000,
        earningsBudgetItem: { actualAmount: 100_000 },
      },
    },
    PastMonthSavingsTileFragmentFragmentDoc,
  );
  return (
    <ExamplePage>
      <PastMonthSavingsTileContainer fragment={fragment} />
      {field}
    </ExamplePage>
  );
});
