/*
 * Frames the dashboard as the home tab, with a gradient, a header and `DashboardScreen` in the
 * remaining space. Its own small query supplies the user's name for the header and a cohort for
 * dark mode. The dashboard doesn't wait for that query, but the header's title does.
 */
import { useEffect } from 'react';
import {
  Box,
  GradientSurfaceSunbeam,
  HomeScreenHeaderLeft_Deprecated,
  NotificationsFeedButton_Deprecated,
} from '~/component-library';
import { HomeStreakBadge } from '~/components/streaks/StreakBadge';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { useQuery } from '~/graphql/useQuery';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { Route } from '~/navigation/helpers/Route';
import { logModuleStats } from '~/startup/logModuleStats';
import { DashboardScreen } from './DashboardScreen';
import { HomeScreenHeader } from './HomeScreenHeader';
import { requestDashboard } from './requestDashboard';
import { useColorSchemeSync } from './useColorSchemeSync';
import { WelcomeUsersCohortDocument } from './WelcomeUsersCohort.generated';

const COVER_HEIGHT = 270;

export function DashboardTab() {
  const [{ data, fetching }] = useQuery({ query: WelcomeUsersCohortDocument });
  // `null` means that the cohort is still unknown. The header below treats this like a running
  // query and keeps its title empty.
  const deviceCohort = useDeviceCohortSlug('dark-mode-device', { placeInCohort: false });
  // The empty list limits this to one log entry per mount, however often the tab renders.
  useEffect(() => logModuleStats('DashboardTab'), []);
  // The first argument is undefined until the query answers, so the hook has to cope with a
  // missing slug.
  useColorSchemeSync(data?.viewer?.darkMode.slug, deviceCohort);

  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.Home_Dashboard}
      statusBarColor="transparent"
      backgroundColor="qz-color-surface-subtle"
    >
      <GradientSurfaceSunbeam height={COVER_HEIGHT} />
      <HomeScreenPseudoHeader
        title={
          <HomeScreenHeader
            name={data?.viewer?.name}
            fetching={fetching || deviceCohort === null}
          />
        }
        headerLeft={<HomeScreenHeaderLeft_Deprecated badge={<HomeStreakBadge />} />}
        headerRight={<NotificationsFeedButton_Deprecated />}
      />
      <Box flex={1}>
        <DashboardScreen />
      </Box>
    </ScreenWrapper_Deprecated>
  );
}

// Hangs the request function on the component, so that code which holds `DashboardTab` can start
// the requests without rendering it.
DashboardTab.requestData = requestDashboard;
