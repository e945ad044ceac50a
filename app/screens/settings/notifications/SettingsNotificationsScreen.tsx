/*
 * Loads the notification settings and lays out the push banner, the balance alerts and the
 * preference switches. Until a viewer arrives it shows a loader, so the cards below can rely on a
 * viewer that is not null. `usePushPrompt` waits for the viewer by itself, because hooks must run
 * before that early return to keep their order between renders. A pull to refresh repeats the
 * query, and a query error goes to `useRefreshNotice`.
 */
import { useEffect, useEffectEvent } from 'react';
import { getNames } from '~/analytics/getNames';
import { Box, Card, SafeAreaBox, ScreenLoader } from '~/component-library';
import { RefreshableScrollBox } from '~/components/refresh/RefreshableScrollBox';
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { useQuery } from '~/graphql/useQuery';
import { filterNotificationPreferences } from '~/models/settings/preferenceGroups';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  isPushEnabled,
  shouldAskForNotificationPermission,
} from '~/state/notifications/pushEligibility';
import { useRedux } from '~/state/store/useRedux';
import { EnablePushBanner } from './EnablePushBanner';
import { GroupedNotificationCategories } from './GroupedNotificationCategories';
import type { NotificationsViewer } from './NotificationsViewer';
import { SettingsNotificationsBalanceAlerts } from './SettingsNotificationsBalanceAlerts';
import { SettingsNotificationsScreenDocument } from './SettingsNotificationsScreen.generated';

/**
 * Compared as a whole string. With another slug, the preferences show a switch per medium.
 */
const CONSOLIDATED = 'notifications-screen-consolidated-settings-03-24_on';

const SettingsNotificationsNotificationSettings = ({ viewer }: { viewer: NotificationsViewer }) => (
  <Card variant="primary" title="Preferences">
    <GroupedNotificationCategories
      entries={filterNotificationPreferences(viewer.individualNotificationPreferences, 'money')}
      inConsolidatedNotificationsExperiment={
        viewer.notificationScreenConsolidatedSettings.slug === CONSOLIDATED
      }
      showCategory
    />
  </Card>
);

/**
 * Asks the user to allow notifications, at most every three weeks. Waits for the user's data,
 * because the prompt contains their name.
 */
function usePushPrompt(viewer: NotificationsViewer | null | undefined): void {
  const status = useRedux((state) => state.session.pushNotificationStatus);
  const lastSeen = useRedux((state) => state.session.lastSeenEnablePushNotificationModal);
  // An effect event reads the current status, time and viewer when it is called, without making
  // them dependencies of the effect below. As dependencies, a changed status or a refetched viewer
  // could ask again during the same visit.
  const ask = useEffectEvent(async () => {
    // Runs before the asynchronous check, so that check is skipped when the stored values already
    // rule out a prompt.
    if (!shouldAskForNotificationPermission({ status, lastSeen })) return;
    // Both conditions must hold to skip the prompt. If push is enabled but the stored status is
    // not `approved`, the user is still asked.
    if ((await isPushEnabled()) && status === 'approved') return;
    const firstName = viewer?.name ? getNames(viewer.name).firstName : undefined;
    await openModal(Route.AppModal_EnablePushNotificationModal, { firstName });
  });
  // Reduced to a boolean because a refetch may deliver a new viewer object. The value stays true,
  // so the effect does not run again.
  const isLoaded = Boolean(viewer);
  useEffect(() => {
    // Ignores errors, because the user can still allow notifications in this screen's banner.
    if (isLoaded) ask().catch(() => {});
  }, [isLoaded]);
}

export function SettingsNotificationsScreen() {
  const [{ data, fetching, error }, refetch] = useQuery({
    query: SettingsNotificationsScreenDocument,
    isEssential: true,
  });
  useRefreshNotice(error);
  const viewer = data?.viewer;
  usePushPrompt(viewer);
  // Tests for data and not for `fetching`, so a refresh keeps the present lists on screen and
  // shows only the refresh indicator.
  if (!viewer) return <ScreenLoader loading />;
  return (
    <Box flex={1} backgroundColor="qz-color-surface-subtle">
      <EnablePushBanner />
      <RefreshableScrollBox flex={1} refreshing={fetching} onRefresh={() => refetch()}>
        <SafeAreaBox edges={['bottom']}>
          <Box p={2} gap={3}>
            <SettingsNotificationsBalanceAlerts viewer={viewer} />
            <SettingsNotificationsNotificationSettings viewer={viewer} />
          </Box>
        </SafeAreaBox>
      </RefreshableScrollBox>
    </Box>
  );
}
