/*
 * Previews the budget summary card at different sizes and signs. Two select fields give a
 * multiplier and a factor: spending scales with both, but earnings with the multiplier alone, so
 * the factor decides whether money is saved. The screen also sets the time period to last month
 * once.
 */
import { DateTime } from 'luxon';
import { BudgetExperienceSummaryCard } from '~/components/budget/summary/BudgetExperienceSummaryCard';
import { BudgetSummaryCardFragmentDoc } from '~/components/budget/summary/BudgetSummaryCard.generated';
import { makeFragmentData } from '~/graphql/makeFragmentData';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { IntervalTypeName } from '~/utilities/timePeriods/TimePeriod';
import { forDebugUsers } from '../blocks/forDebugUsers';
import { ExamplePage } from './ExamplePage';
import { useScenario } from './useScenario';

/**
 * Pairs keep this order in the field. In an object, the key `100` would come first, since
 * integer-like keys precede the others.
 */
const MULTIPLIERS = [
  ['1M', 1_000_000],
  ['100k', 100_000],
  ['10k', 10_000],
  ['1.23k (for truncation)', 1230],
  ['1k', 1000],
  ['100', 100],
] as const;

/**
 * Before the multiplier, earnings are 300 and spending is 250 times the factor. So 250 saves 50,
 * 375 overspends by 75, and 1250 overspends by 950.
 */
const SIGN_FACTORS = [
  ['Positive', 1],
  ['Negative < 25% (bar)', 1.5],
  ['Negative > 25% (triangle)', 5],
] as const;

export const SummaryCardDebugScreen = forDebugUsers(function SummaryCardDebugScreen() {
  const { setTimePeriod } = useTimePeriod();
  useEffectOnce(() => {
    // Month and year come from the same shifted date, so a day in January gives December of the
    // year before.
    const { month, year } = DateTime.now().minus({ months: 1 });
    const dateParts = { month, year };
    setTimePeriod(createStandardTimePeriod({ type: IntervalTypeName.month, dateParts }));
  });
  const [multiplier, multiplierField] = useScenario<number>('Value multiplier', MULTIPLIERS, '1k');
  const [factor, factorField] = useScenario<number>('Saved value sign & magnitude', SIGN_FACTORS);

  const fragment = makeFragmentData(
    {
      id: 'sample',
      budgetPlan: {
        id: 'no',
        amountSpent: 250 * factor * multiplier,
        earningsBudgetItem: { actualAmount: 300 * multiplier },
      },
    },
    BudgetSummaryCardFragmentDoc,
  );
  return (
    <ExamplePage>
      <BudgetExperienceSummaryCard fragment={fragment} />
      {multiplierField}
      {factorField}
    </ExamplePage>
  );
});
