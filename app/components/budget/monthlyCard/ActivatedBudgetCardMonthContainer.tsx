/*
 * Connects the monthly budget card to its data and to navigation. The viewer fragment and the date
 * go to `useActivateBudgetCard`, whose result fills the presentational card. A press reports two
 * analytics events and then opens the budget screen for the same date.
 */
import type { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { ActivatedBudgetCardMonth } from './ActivatedBudgetCardMonth';
import { ActivatedBudgetCardMonth_ViewerFragmentDoc as ViewerDocument } from './ActivatedBudgetCardMonth_viewer.generated';
import { useActivateBudgetCard } from './useActivateBudgetCard';

interface Props {
  viewer: FragmentType<typeof ViewerDocument> | null | undefined;
  /** Any time in the month to show. */
  date: DateTime;
  entryPoint: 'Dashboard' | 'Spending';
}

/** Summarizes the budget of a month. Renders nothing if the user has not set up a budget. */
export function ActivatedBudgetCardMonthContainer({ viewer, date, entryPoint }: Props) {
  // Runs before the early return, because React needs the same hooks in the same order on each
  // render.
  const card = useActivateBudgetCard({ viewerFragment: getFragment(ViewerDocument, viewer), date });
  if (!card.budgetPlanSetup) return null;

  const open = () => {
    trackFunnelStart({ entryPoint, feature: 'Activated Budget Card Month' });
    trackEvent(`${entryPoint}_ActivatedBudgetCardMonth ActivatedBudgetCardMonthTapped`);
    // `toISO()` returns null for an invalid `DateTime`, so the `!` relies on callers passing a
    // valid `date`.
    void navigateHomeStack(Route.HomeStack_BudgetExperienceL2, {
      forDate: date.toISO()!,
      forPeriod: 'month',
    });
  };
  return (
    <ActivatedBudgetCardMonth
      handleCardPress={open}
      cardTitle={card.cardTitle}
      spendingProgressBar={card.progressBar}
      spendingProgressRings={card.progressRings}
    />
  );
}
