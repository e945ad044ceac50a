/*
 * Shows recent score changes and credit bureau alerts in one list with a heading for each day. The
 * query brings only the list of alerts; the loader fetches their details in batches and appends
 * them to the store, from which this screen reads its events. Each change of the stored events
 * regroups the rows and sends the unread alerts to be marked as read. The loader also decides
 * between the list, the empty page and the loading overlay.
 */
import { Fragment, useEffect } from 'react';
import {
  Box,
  Button,
  SafeAreaBox,
  ScreenLoader,
  ScrollBox,
  SectionHeader,
} from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import type { RecentEvent } from '~/models/credit/RecentEvent';
import { sortByDate } from '~/models/credit/sortByDate';
import { markExperianAlertsRead } from '~/mutations/credit/markExperianAlertsRead';
import { useLoadInitialBasicCreditScoreData } from '~/state/credit/useBasicCreditScoreData';
import { setCreditAlertCount } from '~/state/slices/reports/creditActions';
import { useRedux } from '~/state/store/useRedux';
import { formatDate } from '~/utilities/dates/formatDate';
import { CreditAlertEvent } from './CreditAlertEvent';
import { loadDataForCreditAlerts } from './loadDataForCreditAlerts';
import { NoRecentEvents } from './NoRecentEvents';
import { ScoreEvent } from './ScoreEvent';
import { useCreditAlertsLoader } from './useCreditAlertsLoader';
import { VelmorRecentEventsScreenDocument } from './VelmorRecentEventsScreen.generated';

/**
 * Groups the events by day. Leaves out scores from before `reach`, the date of the oldest loaded
 * alert. Otherwise, alerts that load later would appear between these scores.
 */
function groupEventsByDay(events: readonly RecentEvent[], reach: string | undefined) {
  // Maps each date to its rows. A score goes in front of the rows already there and an alert goes
  // behind them, so a day starts with its score whichever was stored first.
  const days = new Map<string, RecentEvent[]>();
  for (const event of events) {
    const others = days.get(event.date) ?? [];
    if (event.type !== 'ScoreEvent') days.set(event.date, [...others, event]);
    else if (event.date >= (reach ?? '')) days.set(event.date, [event, ...others]);
  }
  // Sorted here because the map keeps the order in which dates were first met, and later batches
  // can bring earlier days.
  return sortByDate([...days], ([date]) => date);
}

async function markAlertsRead(events: readonly RecentEvent[]): Promise<void> {
  // Returning an empty array drops the event, so scores and alerts already read add no ID.
  const alertNodeIds = events.flatMap((event) =>
    event.type === 'CreditAlert' && !event.isRead ? event.nodeId : [],
  );
  // Avoids a request when, for example, only scores are stored.
  if (!alertNodeIds.length) return;
  // If this request fails, the alerts stay unread until the user opens the screen again.
  const answer = await markExperianAlertsRead({ alertNodeIds }).catch(() => null);
  const count =
    answer?.data?.markExperianAlertsRead?.viewer?.experianSubscription?.creditAlertCount;
  // A failed request leaves `count` undefined and the stored count as it was. A count of 0 must
  // still be stored, so this doesn't test for truthiness.
  if (count !== undefined) setCreditAlertCount({ count });
}

export function RecentEventsScreen() {
  // Loads the scores, because a link can open this screen before any other screen has loaded them.
  useLoadInitialBasicCreditScoreData();
  const { events = null, dateFetched = null } =
    useRedux(({ reports }) => reports.creditRecentEvents) ?? {};
  // Asks the network each time, since a cached list could hold expired file URLs.
  const [{ data }, refetch] = useQuery({
    query: VelmorRecentEventsScreenDocument,
    variables: { startDate: dateFetched },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Stays undefined until data arrives, then becomes a list, even an empty one. The loader needs
  // this difference to tell "still loading" from "no alerts".
  const loader = useCreditAlertsLoader({
    creditAlerts: data && (data.viewer?.experianSubscription?.creditAlerts ?? []),
    recentEvents: events,
    loadAlertData: loadDataForCreditAlerts,
    // The URLs of the alert files may have expired, so this loads new ones.
    onFailure: () => refetch(),
  });

  useEffect(() => {
    if (events) void markAlertsRead(events);
  }, [events]);

  // A reach is passed only while alerts are pending. With a reach of 2026-03-06, a score from
  // 2026-03-08 is shown and one from 2026-03-02 waits.
  const days = groupEventsByDay(
    events ?? [],
    loader.allAlertsLoaded ? undefined : loader.lastLoadedAlert?.date,
  );
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      {loader.showNoEvents ? (
        <NoRecentEvents />
      ) : (
        <ScrollBox flex={1} tabIndex={0}>
          <SafeAreaBox edges={['bottom']}>
            {days.map(([date, rows]) => (
              <Fragment key={date}>
                <SectionHeader label={formatDate(date, 'MMM d, yyyy')} />
                {rows.map((event, index) =>
                  event.type === 'ScoreEvent' ? (
                    <ScoreEvent key={event.id} {...event.data} border={index < rows.length - 1} />
                  ) : (
                    <CreditAlertEvent
                      key={event.id}
                      event={event}
                      border={index < rows.length - 1}
                    />
                  ),
                )}
              </Fragment>
            ))}
            {loader.hasMoreToLoad && (
              <Box p={2}>
                <Button
                  label="Show More"
                  width="full-width"
                  isDisabled={loader.isLoading}
                  onPress={() => void loader.loadBatchOfAlerts()}
                />
              </Box>
            )}
          </SafeAreaBox>
        </ScrollBox>
      )}
      <ScreenLoader loading={loader.screenLoading} />
    </Box>
  );
}
