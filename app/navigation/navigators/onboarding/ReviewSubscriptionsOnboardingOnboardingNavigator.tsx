/*
 * Takes the user through a review of their subscriptions in a modal with its own stack. The
 * overview leads to the breakdown, out of the flow or to the account settings, and the breakdown
 * can lead on to the page for cancelling. The three pages share `exitFlow`, which closes the modal
 * and tells the opener, through the `onComplete` route parameter, that the review is done.
 */
import type { ReactNode } from 'react';
import { AppModalCloseButton_Deprecated } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { ReviewSubscriptionsBreakdown } from '~/screens/onboarding/insights/review/ReviewSubscriptionsBreakdown';
import { ReviewSubscriptionsCancel } from '~/screens/onboarding/insights/review/ReviewSubscriptionsCancel';
import { ReviewSubscriptionsOverview } from '~/screens/onboarding/insights/review/ReviewSubscriptionsOverview';
import { useOnce } from '~/utilities/react/useOnce';
import { createStackNavigator } from '../createStackNavigator';
import { useBareHeader } from '../useBareHeader';
import { withBackButton } from '../withBackButton';

const { Navigator, Screen } = createStackNavigator();

const MODAL = Route.AppModal_ReviewSubscriptionsOnboarding;

/**
 * Gives the pages a common frame. The Android back button is disabled on the overview only,
 * because the other two pages have one before them to return to.
 */
const Frame = ({ route, children }: { route: Route; children: ReactNode }) => (
  <ScreenWrapper_Deprecated
    type="full"
    route={route}
    statusBarColor="qz-component-screenNavigation-fill-primary"
    backgroundColor="qz-color-surface-default"
    disableAndroidBackButton={route === Route.ReviewSubscriptionsOnboarding_Overview}
  >
    {children}
  </ScreenWrapper_Deprecated>
);

export function ReviewSubscriptionsOnboardingOnboardingNavigator({
  route,
}: ScreenProps<typeof MODAL>) {
  const { onComplete, isOnboarding } = route.params;
  const header = useBareHeader();
  const once = useOnce();
  const closeModal = useCloseModal();
  // The three pages use the same `once`, so the guard covers the flow as a whole and not each
  // button separately.
  const exitFlow = () =>
    once(() => {
      // `onComplete` runs without waiting for the modal to finish closing.
      void closeModal();
      onComplete();
    });
  // Waits until the modal has closed before it moves the home stack beneath it. This path does not
  // call `onComplete`.
  const linkMoreAccounts = async () => {
    await closeModal();
    await navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts);
  };

  return (
    <Navigator
      screenOptions={{
        ...header,
        // The button gets only the modal’s route and not `exitFlow`, so a press on it does not go
        // through the `once` guard.
        headerRight: () => <AppModalCloseButton_Deprecated routeName={MODAL} />,
      }}
    >
      <Screen name={Route.ReviewSubscriptionsOnboarding_Overview}>
        {({ navigation }) => (
          <Frame route={Route.ReviewSubscriptionsOnboarding_Overview}>
            <ReviewSubscriptionsOverview
              isOnboarding={isOnboarding}
              onContinueWithSubscriptions={() =>
                navigation.navigate(Route.ReviewSubscriptionsOnboarding_Breakdown)
              }
              onContinueWithoutSubscriptions={exitFlow}
              onContinueWithLinkMoreAccounts={() => void linkMoreAccounts()}
            />
          </Frame>
        )}
      </Screen>
      <Screen name={Route.ReviewSubscriptionsOnboarding_Breakdown} options={withBackButton}>
        {({ navigation }) => (
          <Frame route={Route.ReviewSubscriptionsOnboarding_Breakdown}>
            <ReviewSubscriptionsBreakdown
              buttonLabel={isOnboarding ? 'Continue' : 'Done'}
              exitFlow={exitFlow}
              continueToCancel={() =>
                navigation.navigate(Route.ReviewSubscriptionsOnboarding_Cancel)
              }
            />
          </Frame>
        )}
      </Screen>
      <Screen name={Route.ReviewSubscriptionsOnboarding_Cancel} options={withBackButton}>
        {() => (
          <Frame route={Route.ReviewSubscriptionsOnboarding_Cancel}>
            <ReviewSubscriptionsCancel exitFlow={exitFlow} isOnboarding={isOnboarding} />
          </Frame>
        )}
      </Screen>
    </Navigator>
  );
}
