/*
 * Turns the viewer fragment and the shown time period into everything the summary card displays.
 * Raw amounts are combined first and formatted only in the returned object, so the alert behind
 * the net income row receives numbers, not text. The period affects which rows and texts appear,
 * while the amounts come from the fragment alone.
 */
import { DateTime } from 'luxon';
import type { ColorName } from '~/component-library';
import { useNavigateToTransactionCategoryScreen } from '~/components/categories/useNavigateToTransactionCategoryScreen';
import { useSpendMonitorActivationEligibility } from '~/components/spending/useSpendMonitorActivationEligibility';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getNetIncomeDescription } from '~/models/spending/getNetIncomeDescription';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import { showLeftForSavingsModal } from './showLeftForSavingsModal';
import { SpendingSummaryCard_ViewerFragmentDoc as ViewerDocument } from './SpendingSummaryCard.generated';

export type SummaryViewer = FragmentType<typeof ViewerDocument>;

export function useSpendingSummaryCard(viewerFragment: SummaryViewer) {
  const viewer = getFragment(ViewerDocument, viewerFragment);
  const { name, interval } = useShownTimePeriod();
  const activation = useSpendMonitorActivationEligibility();
  // True only for a monthly period that contains the current moment. A week is excluded even if it
  // includes today, and so is a past month, so neither can offer to start a budget.
  const isThisMonth = name === 'month' && interval.contains(DateTime.now());

  const { currentEarned, discretionarySpend, billsUtilitiesTransactionCategory: category } = viewer;
  // Without a bills category, bills count as 0 and total spend equals the discretionary part. With
  // 5000 earned, 2000 discretionary and 1500 bills, the total is 3500 and the net income 1500.
  const bills = category?.billsUtilitiesSpend ?? 0;
  const totalSpend = discretionarySpend + bills;
  const netIncome = currentEarned - totalSpend;
  // Breaking even, at exactly 0, also gets the success color.
  const color: ColorName =
    netIncome >= 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default';

  const { navigateToCategory: navigateToBillsAndUtilities } =
    useNavigateToTransactionCategoryScreen({
      transactionCategoryId: category?.id,
      title: category?.label,
      iconKey: category?.iconKey,
      colors: category?.colors,
    });

  return {
    currentEarnedFormatted: formatWholeAmount(currentEarned),
    totalSpendFormatted: formatWholeAmount(totalSpend),
    billsUtilitiesSpendFormatted: formatWholeAmount(bills),
    discretionarySpendFormatted: formatWholeAmount(discretionarySpend),
    navigateToBillsAndUtilities,
    netIncomeValueConfig: { text: formatWholeAmount(netIncome), color },
    netIncomeDescription: getNetIncomeDescription({ netIncome, currentEarned, isThisMonth }),
    // A missing savings plan list counts as no account, which lets the alert offer its button when
    // the amount is positive.
    onPressNetIncome: () =>
      showLeftForSavingsModal({
        currentEarned,
        billsAmountSpentTotal: bills,
        thisPeriodNonBillsSpent: discretionarySpend,
        savingsAmount: netIncome,
        hasSavingsPlanAccount: Boolean(viewer.savingsPlanAccounts?.edges.length),
        isNetIncome: true,
      }),
    isWeeklyTimePeriod: name === 'week',
    showStartBudget:
      isThisMonth &&
      !isBudgetSetUp(viewer.spendingSummaryBudgetPlan) &&
      !activation.ssmActivationEligibility.inAnyActivationCohort,
  };
}
