/*
 * A pull only sets a flag in the Redux store. One effect sees the flag, starts the sync, refetches
 * the cards, the notifications and the credit score, and clears the flag. A second effect watches
 * `isSyncing` and refetches the cards and notifications when it falls back to false. The pull
 * indicator follows the flag, not the sync.
 */
import { cloneElement, type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import type { RefreshControlProps } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { useListRefresh, useTheme } from '~/component-library';
import type { FragmentType } from '~/graphql/getFragment';
import { setRefreshing } from '~/state/slices/dashboard/setRefreshing';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { startSync } from './startSync';
import type { RefreshDashboard_ViewerFragmentDoc } from './Sync.generated';
import { useNotificationsProvider } from './useNotificationsProvider';

interface Options {
  viewer: FragmentType<typeof RefreshDashboard_ViewerFragmentDoc> | null | undefined;
  refetchCards: () => void;
}

/**
 * Only one of the two is set: `refreshControl` on Android, and `ListHeaderComponent` in the
 * browser.
 */
interface Controls {
  refreshControl?: ReactElement<RefreshControlProps>;
  ListHeaderComponent?: ReactElement;
}

/**
 * Loads the module only when a refresh needs it. A failed import rejects this promise too, so the
 * caller's `catch` covers it.
 */
const refetchCreditScore = async () =>
  (await import('~/state/credit/historySync')).refetchBasicCreditScoreData();

const pull = () => void setRefreshing('pull-down');

/**
 * When the user pulls the dashboard down, reloads the cards and syncs the banks. Reloads the cards
 * again when the sync ends, to show the new data.
 */
export function useRefreshDashboardControl({ viewer, refetchCards }: Options) {
  const refreshing = useRedux((state) => state.dashboard.refreshing !== null);
  const isSyncing = useRedux((state) => state.sync.isSyncing);
  const { refetchNotifications } = useNotificationsProvider();
  const { color } = useTheme();

  // As an effect event, it calls the latest `refetchCards` without being a dependency of the two
  // effects.
  const refetch = useEffectEvent(() => {
    refetchCards();
    refetchNotifications();
  });

  // A pull made before the viewer has loaded stays pending: the flag remains set, and the effect
  // runs once the viewer arrives.
  const isDue = refreshing && Boolean(viewer);
  useEffect(() => {
    if (!isDue) return;
    void startSync();
    trackEvent('Dashboard Screen Refreshed');
    refetch();
    refetchCreditScore().catch((error: unknown) =>
      logger.warn('The credit score could not be refreshed', { error }),
    );
    // Does not wait for the requests above. `isDue` must become false again, or the next pull
    // would not run this effect.
    setRefreshing(null);
  }, [isDue]);

  // Starts with the current value, so mounting causes no refetch; only a change from true to false
  // does.
  const wasSyncing = useRef(isSyncing);
  useEffect(() => {
    if (wasSyncing.current && !isSyncing) refetch();
    wasSyncing.current = isSyncing;
  }, [isSyncing]);

  const { refreshControl, ListHeaderComponent }: Controls = useListRefresh({
    refreshing,
    onRefresh: pull,
  });
  return {
    refreshControl:
      refreshControl &&
      cloneElement(refreshControl, {
        tintColor: color('qz-color-icon-alwaysLight'),
        colors: [color('qz-color-icon-alwaysDark')],
      }),
    pullIndicator: ListHeaderComponent,
  };
}
