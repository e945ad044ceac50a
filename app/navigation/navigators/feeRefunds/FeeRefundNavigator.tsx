/*
 * Leads the user through asking a bank to refund fees: an introduction, then what to say on the
 * phone, then the outcome. Each page gets the route's parameters plus an `onSuccess` that opens
 * the next page, and the last one closes the modal. The navigator also reads the state of the fees
 * itself, to decide whether the header needs a close button.
 */
import { AppModalCloseButton_Deprecated, type ColorName, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useRefundableFees } from '~/screens/feeRefunds/useRefundableFees';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useFlowHeader } from '../useFlowHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * `as const` keeps the status bar colour a literal type; as a plain `string` it would not match a
 * colour name.
 */
const frameOn = (backgroundColor: ColorName) =>
  ({ statusBarColor: 'qz-component-screenNavigation-fill-primary', backgroundColor }) as const;

const Splash = fullScreen(Route.FeeRefund_Splash, {
  frame: frameOn('qz-color-surface-default'),
  // `onSuccess` comes after the spread, so no parameter can override it. Spreading `undefined`
  // adds nothing, so the page also works without parameters.
  props: ({ route: { params }, navigation }) => ({
    ...params,
    // Passes no parameters, because the next page has the same ones as its `initialParams`.
    onSuccess: () => navigation.navigate(Route.FeeRefund_Script),
  }),
});

const Script = fullScreen(Route.FeeRefund_Script, {
  frame: frameOn('qz-color-surface-subtle'),
  props: ({ route: { params }, navigation }) => ({
    ...params,
    onSuccess: () => navigation.navigate(Route.FeeRefund_Done),
  }),
});

const Done = fullScreen(Route.FeeRefund_Done, {
  frame: frameOn('qz-color-surface-default'),
  props: ({ route: { params }, closeModal }) => ({
    ...params,
    onSuccess: closeModal,
  }),
});

export function FeeRefundNavigator({ route: { params } }: ScreenProps<Route.AppModal_FeeRefunds>) {
  // Any state other than `none` keeps the close button, so the user can also leave when the fees
  // have not loaded.
  const { state } = useRefundableFees(params?.institutionId);
  // Hides the header's close button if there are no fees, because the page then has its own.
  const headerRight = () =>
    state !== 'none' && <AppModalCloseButton_Deprecated routeName={Route.AppModal_FeeRefunds} />;
  // Returning `null` removes the back button from the first two pages. The last page sets only
  // `headerRight` and so keeps the default left side.
  const withoutBack = { headerRight, headerLeft: () => null };
  return (
    <OverlayHost>
      <Navigator screenOptions={useFlowHeader()}>
        <Screen
          name={Route.FeeRefund_Splash}
          component={Splash}
          initialParams={params}
          options={withoutBack}
        />
        <Screen
          name={Route.FeeRefund_Script}
          component={Script}
          initialParams={params}
          options={withoutBack}
        />
        <Screen
          name={Route.FeeRefund_Done}
          component={Done}
          initialParams={params}
          options={{ headerRight }}
        />
      </Navigator>
    </OverlayHost>
  );
}
