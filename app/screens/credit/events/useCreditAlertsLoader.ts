/*
 * Loads the details of listed alerts in small batches and appends the results to the store. The
 * first batch starts by itself when the list arrives; later ones start when the caller asks. Two
 * ID lists drive the rest: loaded IDs leave the pending alerts, and tried IDs push failed alerts
 * behind the untried ones.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { mediaQueries, Toast } from '~/component-library';
import type { RecentEvent } from '~/models/credit/RecentEvent';
import { appendCreditRecentEvents } from '~/state/slices/reports/creditActions';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import type { ListedAlert } from './loadDataForCreditAlerts';

/**
 * Worked out once, when the module is first imported.
 */
const BATCH_SIZE = { small: 2, medium: 3, large: 4 }[mediaQueries().mediaHeight];

interface Options {
  /** Undefined until the list has loaded. */
  creditAlerts: readonly ListedAlert[] | undefined;
  recentEvents: readonly RecentEvent[] | null;
  loadAlertData: (alerts: readonly ListedAlert[]) => Promise<RecentEvent[]>;
  onFailure?: () => void;
}

export function useCreditAlertsLoader({
  creditAlerts,
  recentEvents,
  loadAlertData,
  onFailure,
}: Options) {
  const [isLoading, run] = useBusy();
  const [loadedIds, setLoadedIds] = useState<readonly string[]>([]);
  const [triedIds, setTriedIds] = useState<readonly string[]>([]);
  const known = creditAlerts ?? [];
  const loadedAlerts = known.filter(({ id }) => loadedIds.includes(id));
  // Alerts that failed to load come last. Otherwise, the same few alerts could fill every batch.
  const pending = known
    .filter(({ id }) => !loadedIds.includes(id))
    .sort((a, b) => triedIds.lastIndexOf(a.id) - triedIds.lastIndexOf(b.id));

  const loadBatchOfAlerts = () =>
    run(async () => {
      // After a first batch of 0, 1, 2 and 3 in which 0 failed, untried alerts rank at -1 and
      // alert 0 at 0, so the next batch starts with 4.
      const batch = pending.slice(0, BATCH_SIZE);
      const events = await loadAlertData(batch).catch((error: unknown) => {
        logger.error('[useCreditAlertsLoader] Error loading batch', { error });
        return [];
      });
      appendCreditRecentEvents(events);
      setLoadedIds((ids) => [...ids, ...events.map(({ id }) => id)]);
      // Records the whole batch, including failures, while `loadedIds` takes only the alerts that
      // gave an event.
      setTriedIds((ids) => [...ids, ...batch.map(({ id }) => id)]);
      if (events.length === batch.length) return;
      Toast.show({
        variant: 'warning',
        description: 'We couldn’t load some of your alerts. Tap Show More to try again.',
      });
      onFailure?.();
    });

  const onAlertsArrived = useEffectEvent((count: number) => {
    if (count) void loadBatchOfAlerts();
    else appendCreditRecentEvents([]);
  });
  // Depends on the length alone, so refetching the same number of alerts with new URLs starts no
  // batch by itself.
  useEffect(() => onAlertsArrived(known.length), [known.length]);

  // Failed alerts stay pending, so they can be retried and keep the empty page away.
  const hasMoreToLoad = pending.length > 0;
  const hasEvents = !!recentEvents?.length;
  return {
    isLoading,
    loadBatchOfAlerts,
    loadedAlerts,
    lastLoadedAlert: loadedAlerts.at(-1),
    allAlertsLoaded: !hasMoreToLoad,
    hasMoreToLoad,
    screenLoading:
      (!hasEvents && !creditAlerts) || isLoading || (hasMoreToLoad && !triedIds.length),
    showNoEvents: !hasEvents && !!creditAlerts && !isLoading && !hasMoreToLoad,
  };
}
