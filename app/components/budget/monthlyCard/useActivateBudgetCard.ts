/*
 * Turns the budget plan of a viewer into what the monthly card displays: the title, the data of
 * the spending bar and the progress rings. The hook maps fields and supplies fallbacks, while the
 * functions from `progressRings` calculate the progress and arrange the rings. It returns an
 * object even without a plan, so callers check `budgetPlanSetup` before they show the rest.
 */
import { DateTime } from 'luxon';
import { useTheme } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  createProgressRing,
  createProgressRings,
  getSpendingProgress,
} from '~/models/budget/progressRings';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { UseActivatedBudgetCardMonth_ViewerFragmentDoc as ViewerDocument } from './ActivatedBudgetCardMonth_viewer.generated';

/**
 * The common shape for the plan's own lines and for its category items, whose `amount` and
 * `amountSpent` are renamed to fit it.
 */
interface Line {
  targetAmount: number | null;
  actualAmount: number | null;
  colors: { base: string } | null;
}

interface Options {
  viewerFragment: FragmentType<typeof ViewerDocument> | null | undefined;
  date: DateTime;
}

/** Returns the texts and the progress for the summary of a month's budget. */
export function useActivateBudgetCard({ viewerFragment, date }: Options) {
  const theme = useTheme();
  const plan = getFragment(ViewerDocument, viewerFragment)?.budgetPlan;
  const spending = plan?.discretionarySpendBudgetItem;
  const monthHeader = formatEnglish(date, 'MMMM');

  // Missing amounts are passed on as null or undefined, not as 0, so `createProgressRing` has to
  // handle them.
  const ring = (category: string, line: Line | null | undefined) =>
    createProgressRing({
      category,
      numerator: line?.actualAmount,
      denominator: line?.targetAmount,
      color: theme.color(line?.colors?.base ?? 'spendingEverythingElse'),
    });

  // The comparison with the start of the month is strict, so the first instant of the current
  // month still counts as current.
  return {
    budgetPlanSetup: isBudgetSetUp(plan),
    monthHeader,
    cardTitle: `${monthHeader} Budget`,
    progressBar: getSpendingProgress(
      spending?.targetAmount ?? 0,
      spending?.actualAmount ?? 0,
      date < DateTime.now().startOf('month'),
    ),
    progressRings: createProgressRings({
      incomeRing: ring('income', plan?.earningsBudgetItem),
      billProgressRing: ring('bills_utilities', plan?.billsAndUtilitiesBudgetItem),
      everythingElseRing: ring('everything', plan?.everythingElseBudgetItem),
      categoryProgressRings: (plan?.budgetItems ?? []).map(
        ({ amount, amountSpent, transactionCategory: { iconKey, colors } }) =>
          ring(iconKey, { targetAmount: amount, actualAmount: amountSpent, colors }),
      ),
    }),
  };
}
