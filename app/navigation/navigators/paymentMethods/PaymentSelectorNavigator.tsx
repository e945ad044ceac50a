/*
 * Runs the payment selector modal as a stack with a main screen and one for adding a payment
 * method. The params that opened the modal go to the main screen as props, and both screens close
 * the whole modal through `closeModal`. The overlay host wraps the navigator, so both screens
 * share it.
 */
import {
  AppModalCloseButton_Deprecated,
  HeaderArrow,
  IntercomButton_Deprecated,
  OverlayHost,
  Row,
} from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

const frame = (backgroundColor: 'qz-color-surface-subtle' | 'qz-color-surface-default') => ({
  statusBarColor: 'qz-component-screenNavigation-fill-primary' as const,
  backgroundColor,
});

const Main = fullScreen(Route.PaymentSelector_Main, {
  frame: frame('qz-color-surface-subtle'),
  // The params are spread first, so a param of the same name cannot replace the handlers below.
  // The `card` given to `onAddPayment` becomes the params of the next route.
  props: ({ route: { params }, navigation, closeModal }) => ({
    ...params,
    onRequestClose: closeModal,
    onAddPayment: (card) => navigation.navigate(Route.PaymentSelector_AddPayment, card),
  }),
});

const AddPayment = fullScreen(Route.PaymentSelector_AddPayment, {
  frame: frame('qz-color-surface-default'),
  // Hands over the whole `route`, through which the screen can reach the `card` params.
  props: ({ route, closeModal }) => ({ route, onRequestClose: closeModal }),
});

/**
 * Defined outside the navigator, so it stays the same component between renders and React does not
 * remount the buttons.
 */
const HeaderRight = () => (
  <Row alignItems="center">
    <IntercomButton_Deprecated />
    <AppModalCloseButton_Deprecated routeName={Route.AppModal_PaymentSelector} />
  </Row>
);

/** Lets the user choose how to pay the app's fees, such as those for a bill negotiation. */
export function PaymentSelectorNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_PaymentSelector>) {
  const { headerPrimary } = useHeaderStyles();
  return (
    <OverlayHost>
      <Navigator
        screenOptions={{
          headerTitle: '',
          headerStyle: headerPrimary,
          headerBackVisible: false,
          // The main screen has nothing below it in this stack, so it gets no arrow. The screen
          // for adding a payment overrides this with one.
          headerLeft: () => null,
          headerRight: HeaderRight,
        }}
      >
        <Screen name={Route.PaymentSelector_Main} component={Main} initialParams={params} />
        <Screen
          name={Route.PaymentSelector_AddPayment}
          component={AddPayment}
          options={({ navigation }) => ({
            headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
          })}
        />
      </Navigator>
    </OverlayHost>
  );
}
