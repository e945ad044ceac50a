/*
 * Runs the credit card enrollment modal as a fixed path of three screens: enable alerts, say how
 * you pay, confirm. The first two only navigate forward, and the last one closes the modal. The
 * stack's shared header adds a back arrow and a close button, so the user can also leave from any
 * of the screens.
 */
import { AppModalCloseButton_Deprecated, HeaderArrow } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

const frame = {
  statusBarColor: 'qz-color-surface-subtle',
  backgroundColor: 'qz-color-surface-subtle',
} as const;

const EnableAlerts = fullScreen(Route.CreditCardsEnrollment_EnableAlerts, {
  frame,
  props: ({ navigation }) => ({
    navigateToCardDetails: () => navigation.navigate(Route.CreditCardsEnrollment_HowDoYouPay),
  }),
});

const HowDoYouPay = fullScreen(Route.CreditCardsEnrollment_HowDoYouPay, {
  frame,
  props: ({ navigation }) => ({
    navigateToConfirmation: () => navigation.navigate(Route.CreditCardsEnrollment_Confirmation),
  }),
});

const Confirmation = fullScreen(Route.CreditCardsEnrollment_Confirmation, {
  frame,
  // The end of the path, so it gets `closeModal` instead of a way forward.
  props: ({ closeModal }) => ({ closeModal: closeModal }),
});

export function CreditCardsEnrollmentNavigator() {
  // Spread first in `screenOptions`, so the style and the two buttons set after it win over the
  // bare header's own.
  const header = useBareHeader();
  const { headerSurfaceSubtle } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={({ navigation }) => ({
        ...header,
        headerStyle: headerSurfaceSubtle,
        // Built from the `navigation` of the screen being shown. The alerts screen replaces it
        // with null, since it is the first in the stack and has no screen to return to.
        headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
        headerRight: () => (
          <AppModalCloseButton_Deprecated routeName={Route.AppModal_CreditCardsEnrollment} />
        ),
      })}
    >
      <Screen
        name={Route.CreditCardsEnrollment_EnableAlerts}
        component={EnableAlerts}
        options={{ headerLeft: () => null }}
      />
      <Screen name={Route.CreditCardsEnrollment_HowDoYouPay} component={HowDoYouPay} />
      <Screen name={Route.CreditCardsEnrollment_Confirmation} component={Confirmation} />
    </Navigator>
  );
}
