/*
 * Loads the spending data for the selected time period and passes it on together with the period
 * that it belongs to. While another period loads, the previous viewer and the previous shown
 * period stay in place, and both change once the new data is there. The cards below therefore read
 * the shown period and not the selected one.
 */
import { memo, useEffect, useState } from 'react';
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { useEnhancedQuery } from '~/graphql/useEnhancedQuery';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { ShownTimePeriod } from '../ShownTimePeriod';
import { getSpendingVariables } from './getSpendingVariables';
import { Loader } from './Loader';
import { SpendingDocument } from './Spending.generated';

function trackViewed(): void {
  trackEvent('Spending Screen Viewed', {});
  const userId = getState_UNSAFE()?.session.userId;
  // Without a user ID in the session, only the event is sent.
  if (userId) setUserTraits(userId, { spending_screen_viewed: true });
}

export const Spending = memo(function Spending() {
  const { timePeriod } = useTimePeriod();
  const variables = getSpendingVariables(timePeriod);
  const [{ data, previousData, fetching, refetching, error }, refetch] = useEnhancedQuery({
    query: SpendingDocument,
    variables,
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  useRefreshNotice(error);
  useEffect(trackViewed, []);

  const [shown, setShown] = useState(timePeriod);
  // Setting the state during rendering makes React render again before the children, so the new
  // data does not appear with the old period. If the user goes from March to April, `shown` stays
  // at March until April has data.
  if (data && shown !== timePeriod) setShown(timePeriod);

  return (
    <ShownTimePeriod value={shown}>
      <Loader
        viewer={(data ?? previousData)?.viewer ?? null}
        fetching={fetching}
        refetching={refetching}
        refetch={refetch}
      />
    </ShownTimePeriod>
  );
});
