/*
 * Shows one month of a pay down plan and reports that it was viewed. The query for the month
 * decides the output: a notice for a deleted plan or a month without cards, a skeleton while data
 * loads, or else the ring card, the account rows and the feedback link. The tracking effect waits
 * for the same readiness flag that ends the skeleton.
 */
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { SkeletonScreen } from '~/component-library';
import { DebtPaydownScreenName } from '~/models/debtPaydown/setUpNames';
import { useStableValue } from '~/utilities/react/useStableValue';
import { DebtPaydownFeedbackCTA } from '../shared/DebtPaydownFeedbackCTA';
import { trackMonthlyProgressViewed, trackPreviousMonthTapped } from '../shared/tracking';
import { useDebtPaydownPlanViewMonthQuery } from '../shared/useDebtPaydownPlanViewMonthQuery';
import { DebtPaydownAccountRow } from './DebtPaydownAccountRow';
import { DebtPaydownRingCard } from './DebtPaydownRingCard';
import { NoCards, PlanGone } from './NoCards';

export function DebtPaydownPlanProgressMonth({
  month,
  entryPoint,
}: {
  month: DateTime;
  entryPoint: string | undefined;
}) {
  const plan = useDebtPaydownPlanViewMonthQuery(month);
  const { isDataReady } = plan;
  // The literal is a new object on each render and the effect depends on it; without a stable
  // value the event would be sent again on every render.
  const analytics = useStableValue({ month: month.month, year: month.year, ...plan.analyticsData });
  // `hasSame` compares the year too, so June of last year does not count as the current June.
  const isCurrent = month.hasSame(DateTime.local(), 'month');
  useEffect(() => {
    if (!isDataReady) return;
    const track = isCurrent ? trackMonthlyProgressViewed : trackPreviousMonthTapped;
    track(analytics, entryPoint);
  }, [isDataReady, isCurrent, analytics, entryPoint]);

  // Both notices are checked before readiness, so they appear even if `isDataReady` is false.
  if (plan.isGone) return <PlanGone />;
  if (plan.hasNoCards) return <NoCards month={month} />;
  if (!isDataReady) return <SkeletonScreen.DebtPaydownPlanProgressMonth />;
  return (
    <>
      <DebtPaydownRingCard
        {...plan.ringCardData}
        monthDateTime={month}
        planCreatedAt={plan.planCreatedAt}
      />
      {plan.accountRowsData.map((row) => (
        <DebtPaydownAccountRow
          key={row.accountId}
          {...row}
          oldestDebitDate={plan.oldestDebitDate}
        />
      ))}
      <DebtPaydownFeedbackCTA
        screenName={DebtPaydownScreenName.MONTHLY_PROGRESS}
        variant="progress"
      />
    </>
  );
}
