/*
 * Leads from an introduction through a checklist of open issues to the final screen that offers
 * the deletion. The checklist is the hub: it opens the steps for savings and for the balance on
 * top of itself, and gives way to the final screen once nothing is left. Data moves between steps
 * as route parameters, not through shared state.
 */
import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { withBackButton } from '../withBackButton';

const { Navigator, Screen } = createStackNavigator();

const Main = fullScreen(Route.DeleteAppAccount_Main, {
  props: ({ navigation }) => ({
    navigateToDeleteMyAccount: () => navigation.navigate(Route.DeleteAppAccount_DeleteMyAccount),
  }),
});

const Checklist = fullScreen(Route.DeleteAppAccount_DeleteMyAccount, {
  props: ({ navigation }) => ({
    navigateToCloseSmartSavings: (params) =>
      navigation.navigate(Route.DeleteAppAccount_CloseSmartSavings, params),
    navigateToSettleBalance: (params) =>
      navigation.navigate(Route.DeleteAppAccount_SettleBalance, params),
    // Replaces the checklist, because it is now empty and has no button to continue. The user must
    // not be able to go back to it.
    navigateToReadyToGo: () => navigation.replace(Route.DeleteAppAccount_ReadyToGo),
    // Names the checklist as the target, so a call made while a later step lies on top of it ends
    // here and not on the introduction.
    goBack: () => navigation.popTo(Route.DeleteAppAccount_DeleteMyAccount),
  }),
});

/**
 * The parameters that the checklist passes to `navigate` become the props unchanged, so this
 * screen gets no more than that call contains. The same holds for `Balance`.
 */
const CloseSavings = fullScreen(Route.DeleteAppAccount_CloseSmartSavings, {
  props: ({ route }) => route.params,
});
const Balance = fullScreen(Route.DeleteAppAccount_SettleBalance, {
  props: ({ route }) => route.params,
});
const Ready = fullScreen(Route.DeleteAppAccount_ReadyToGo);

/**
 * Default button on the right of the header. The checklist replaces it with an empty one, and
 * spreads `withBackButton` first so that its own `headerRight` wins.
 */
const Close = () => <AppModalCloseButton_Deprecated routeName={Route.AppModal_DeleteAppAccount} />;

/**
 * Guides the user through the deletion of their account. They must first close their savings
 * accounts and pay what they owe.
 */
export function DeleteAppAccountNavigator() {
  const header = useBareHeader();
  return (
    <OverlayHost>
      <Navigator
        screenOptions={{
          ...header,
          headerRight: Close,
        }}
      >
        <Screen name={Route.DeleteAppAccount_Main} component={Main} />
        <Screen
          name={Route.DeleteAppAccount_DeleteMyAccount}
          component={Checklist}
          options={(screen) => ({ ...withBackButton(screen), headerRight: () => null })}
        />
        <Screen
          name={Route.DeleteAppAccount_CloseSmartSavings}
          component={CloseSavings}
          options={withBackButton}
        />
        <Screen name={Route.DeleteAppAccount_SettleBalance} component={Balance} />
        <Screen name={Route.DeleteAppAccount_ReadyToGo} component={Ready} />
      </Navigator>
    </OverlayHost>
  );
}
