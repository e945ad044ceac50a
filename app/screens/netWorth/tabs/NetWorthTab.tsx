/*
 * Picks what the net worth screen shows from the activation answer: a loader while it is pending,
 * an introduction if net worth is not activated, and otherwise the tabs below a gradient and a
 * header. The header's button learns which tab is open through the shared `netWorthTab` ref, which
 * the tab bar fills once the tabs are mounted. The route's `mode` is handed to the tab navigator,
 * which turns it into the first tab.
 */
import { memo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  GradientSurfaceSunbeam,
  HomeScreenHeaderLeft_Deprecated,
  ScreenHeaderButton_Deprecated,
  ScreenLoader,
} from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { maybeGetRefValue } from '~/navigation/helpers/maybeGetRefValue';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { NetWorthIntroV2 } from './NetWorthIntroV2';
import { NetWorthTabNavigator } from './NetWorthTabNavigator';
import { requestNetWorth } from './requestNetWorth';
import { useTabActivationQuery } from './useTabActivationQuery';

// Asks the tab navigator for the open tab, because the focused route may be the screen around the
// tabs.
function isOnDebt(): boolean {
  // The ref can be empty while no tabs are mounted. The optional chaining then gives undefined,
  // the comparison is false, and the button offers an asset.
  const tabs = maybeGetRefValue('netWorthTab')?.getState();
  return tabs?.routes[tabs.index]?.name === Route.Grow_Debt;
}

const HeaderRight = memo(function HeaderRight() {
  return (
    <ScreenHeaderButton_Deprecated
      icon="addCircle"
      color="qz-color-icon-alwaysLight"
      accessibilityLabel="Add an asset"
      accessibilityHint="Press to add an asset to your Net Worth screen"
      testID="add_asset"
      onPress={() => {
        trackEvent('Dizo Plus Button Tapped');
        // The open tab is read at the press and not at render, because this memoized header does
        // not re-render when the tab changes. On Debt the modal gets 'debt', on Summary or Assets
        // it gets 'asset'.
        void openModal(Route.AppModal_GrowAddAssetDebt, { type: isOnDebt() ? 'debt' : 'asset' });
      }}
    />
  );
});

export function NetWorthTab({ route }: ScreenProps<Route.Home_NetWorth>) {
  const { growActivated, fetching } = useTabActivationQuery();
  // This branch is also taken while the answer is pending, because a missing answer counts as not
  // activated. That is why `fetching` is checked inside it.
  if (!growActivated) {
    return (
      <ScreenWrapper_Deprecated
        type="full"
        route={Route.Home_NetWorth}
        statusBarColor="qz-component-screenNavigation-fill-primary"
        backgroundColor="qz-color-surface-default"
      >
        <Box pt={5.5} />
        {/* Shows a loader until the response arrives, because users who have already activated
            net worth must not see the introduction. */}
        {fetching ? <ScreenLoader loading /> : <NetWorthIntroV2 />}
      </ScreenWrapper_Deprecated>
    );
  }
  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.Home_NetWorth}
      statusBarColor="transparent"
      backgroundColor="qz-color-surface-subtle"
    >
      <GradientSurfaceSunbeam height={375} />
      <HomeScreenPseudoHeader
        headerLeft={<HomeScreenHeaderLeft_Deprecated />}
        title="Net Worth"
        headerRight={<HeaderRight />}
      />
      <NetWorthTabNavigator mode={route.params?.mode} />
    </ScreenWrapper_Deprecated>
  );
}

NetWorthTab.requestData = requestNetWorth;
