/*
 * Shows the spending tab with its header, colored background and introduction, and applies a time
 * range that the navigation asks for. The range from the route goes into the store, from which the
 * spending screen reads its period. The tab also carries a function that requests the same query
 * early, outside of React.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  GradientSurfaceSunbeam,
  HomeScreenHeaderLeft_Deprecated,
  useTextScale,
} from '~/component-library';
import { HomeStreakBadge } from '~/components/streaks/StreakBadge';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getStore } from '~/state/store/getStore';
import { bringToToday } from '~/utilities/timePeriods/bringToToday';
import { getTimePeriodByName } from '~/utilities/timePeriods/getTimePeriodByName';
import { getSpendingVariables } from './getSpendingVariables';
import { OnboardingIntroAlert } from './intro/OnboardingIntroAlert';
import { Spending } from './Spending';
import { SpendingDocument } from './Spending.generated';

/**
 * Loads the tab's data before the user opens the tab. The tab then uses the cached response, or
 * waits for the same request.
 */
function requestSpending(): void {
  // Reads the store directly, because hooks are not available outside of a component.
  const timePeriod = bringToToday(getStore().getState().reports.timePeriod);
  // The document and the function that builds the variables must be the ones that the screen uses.
  // With other variables, the response would not match the screen's query.
  void executeGraphQLQuery(SpendingDocument, getSpendingVariables(timePeriod));
}

const COVER_HEIGHT = 320;
/**
 * With large text, the row of periods wraps and moves the chart's legend down. The colored
 * background must still reach behind the legend, because its text is white.
 */
const COVER_HEIGHT_LARGE = 420;

const SpendingForBudgetsExperienceControl = () => (
  <>
    <HomeScreenPseudoHeader
      headerLeft={<HomeScreenHeaderLeft_Deprecated badge={<HomeStreakBadge />} />}
      title="Spending"
      titleColor="qz-color-text-alwaysLight"
    />
    <Spending />
  </>
);

export function SpendingTab({ route: { params } }: ScreenProps<Route.Home_Spending>) {
  // The tab can be opened without parameters, and then both values are undefined.
  const { forTimeRange, timestamp } = params ?? {};
  const { isLarge } = useTextScale();
  const { timePeriod, setTimePeriod } = useTimePeriod();
  // As an effect event, this sees the current period without making the effect depend on it.
  // Otherwise, the effect would run after the user picks another period and set the requested one
  // again.
  const apply = useEffectEvent((name: string | undefined, _askedAt: number | undefined) => {
    const asked = getTimePeriodByName(name);
    // A name without a matching period leaves the selection as it is.
    if (asked && asked !== timePeriod) setTimePeriod(asked);
  });
  // The timestamp is a dependency so that a repeated request counts. If a link asks for the month,
  // the user switches to the year and the link is opened again, only the timestamp differs, and
  // the month is applied once more.
  useEffect(() => apply(forTimeRange, timestamp), [forTimeRange, timestamp]);

  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.Home_Spending}
      statusBarColor="transparent"
      backgroundColor="qz-color-surface-subtle"
    >
      <GradientSurfaceSunbeam height={isLarge ? COVER_HEIGHT_LARGE : COVER_HEIGHT} />
      <OnboardingIntroAlert>
        <SpendingForBudgetsExperienceControl />
      </OnboardingIntroAlert>
    </ScreenWrapper_Deprecated>
  );
}

// Attached to the component, so that code which has the component can start the request without
// rendering it.
SpendingTab.requestData = requestSpending;
