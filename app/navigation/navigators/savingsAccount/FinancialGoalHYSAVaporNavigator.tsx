/*
 * Presents an offer page and, once the waitlist request has ended, a page that says the account is
 * coming soon. The cohort from the modal's parameters reaches both the offer's screen and the
 * request. Both pages can close the modal.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { joinWaitlist } from '~/screens/savingsAccount/Positioning/joinWaitlist';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { INTRO_FRAME } from './INTRO_FRAME';

const { Navigator, Screen } = createStackNavigator();

const ValueProp = fullScreen(Route.FinancialGoalsHYSAVapor_ValueProp, {
  frame: INTRO_FRAME,
  props: ({ route: { params }, navigation, closeModal }) => ({
    cohort: params.cohort,
    onCloseButtonPress: closeModal,
    async onContinue() {
      // The offer stays on screen until this call ends.
      await joinWaitlist(params.cohort);
      // The user may have left the page during the wait. Without this check, a late answer would
      // still open the next page.
      if (navigation.isFocused()) navigation.navigate(Route.FinancialGoalsHYSAVapor_ComingSoon);
    },
  }),
});

const ComingSoon = fullScreen(Route.FinancialGoalsHYSAVapor_ComingSoon, {
  props: ({ navigation, closeModal }) => ({
    onDone: closeModal,
    // Returns to the offer, where continuing calls `joinWaitlist` again.
    onBackButtonPress: () => navigation.goBack(),
  }),
});

/**
 * Shows different offers for a savings account, to measure which one interests users most. Does not
 * open an account.
 */
export const FinancialGoalHYSAVaporNavigator = ({
  route,
}: ScreenProps<Route.AppModal_HYSAVaporTest>) => (
  <Navigator screenOptions={{ headerShown: false }}>
    <Screen
      name={Route.FinancialGoalsHYSAVapor_ValueProp}
      component={ValueProp}
      initialParams={route.params}
    />
    <Screen name={Route.FinancialGoalsHYSAVapor_ComingSoon} component={ComingSoon} />
  </Navigator>
);
