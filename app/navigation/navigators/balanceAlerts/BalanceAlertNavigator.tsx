/*
 * Shows the pages that create or edit a balance alert in a stack of their own inside a modal. The
 * create and edit pages are forms that open one picker page per value. A picker gets everything
 * that the form passes as route parameters as its props, so the two communicate through those
 * parameters, and `goBack` returns to the form. The mode in the modal's parameters decides which
 * form is the first page.
 */
import {
  AppModalCloseButton_Deprecated,
  BackButton_Deprecated,
  OverlayHost,
} from '~/component-library';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import type { BalanceAlertOpeners } from '~/screens/balanceAlerts/BalanceAlertOpeners';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen, type InModal } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

/**
 * `as const` keeps the color names as literal types instead of widening them to `string`.
 */
const frame = {
  statusBarColor: 'qz-color-surface-subtle',
  backgroundColor: 'qz-color-surface-subtle',
} as const;

/**
 * Turns navigation into plain functions, so the forms can open a picker without knowing its route.
 */
const getOpeners = (navigation: AppNavigation): BalanceAlertOpeners => ({
  navigateToBalanceAlertSelectAccount: (params) =>
    navigation.navigate(Route.BalanceAlert_SelectAccount, params),
  navigateToBalanceAlertChooseDirection: (params) =>
    navigation.navigate(Route.BalanceAlert_ChooseDirection, params),
  navigateToBalanceAlertEnterAmount: (params) =>
    navigation.navigate(Route.BalanceAlert_EnterAmount, params),
});

/**
 * `setOptions` is bound because the form calls it as a plain function, without the navigation
 * object in front of it.
 */
const form = ({ navigation, closeModal }: ScreenProps & InModal) => ({
  ...getOpeners(navigation),
  setNavigationOptions: navigation.setOptions.bind(navigation),
  onRequestClose: closeModal,
});

/**
 * The comma after `Params` is needed in a TSX file, where `<Params>` alone would be read as the
 * start of an element. `goBack` comes after the spread, so it wins over a parameter of the same
 * name.
 */
const picker = <Params,>({
  route,
  navigation,
}: {
  route: { params: Params };
  navigation: AppNavigation;
}) => ({
  ...route.params,
  goBack: navigation.goBack,
});

const Create = fullScreen(Route.BalanceAlert_Create, { frame, props: form });
const Edit = fullScreen(Route.BalanceAlert_Edit, {
  frame,
  // The edit form works like the create form but also needs to know which alert to load, so the id
  // is taken from its route.
  props: (screen) => ({ ...form(screen), balanceAlertId: screen.route.params.balanceAlertId }),
});
const SelectAccount = fullScreen(Route.BalanceAlert_SelectAccount, { frame, props: picker });
const ChooseDirection = fullScreen(Route.BalanceAlert_ChooseDirection, { frame, props: picker });
const EnterAmount = fullScreen(Route.BalanceAlert_EnterAmount, { frame, props: picker });

/** Creates or edits a balance alert, with a page for each of its values. */
export function BalanceAlertNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_BalanceAlert>) {
  const header = useBareHeader();
  const { headerSurfaceSubtle } = useHeaderStyles();
  // The first page has no earlier page in this stack, so its own option replaces the back button
  // that the navigator sets for the others.
  const first = { options: { headerLeft: () => null } };
  // The modal's parameters are passed on only in edit mode, where the edit form reads the id of
  // the alert from them.
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={
          params.mode === 'edit' ? Route.BalanceAlert_Edit : Route.BalanceAlert_Create
        }
        screenOptions={({ navigation }) => ({
          ...header,
          headerStyle: headerSurfaceSubtle,
          headerLeft: () => <BackButton_Deprecated onPress={() => navigation.goBack()} />,
          // Closes the whole modal from any page, while the back button leaves just the current
          // page.
          headerRight: () => (
            <AppModalCloseButton_Deprecated routeName={Route.AppModal_BalanceAlert} />
          ),
        })}
      >
        <Screen name={Route.BalanceAlert_Create} component={Create} {...first} />
        <Screen
          name={Route.BalanceAlert_Edit}
          component={Edit}
          initialParams={params.mode === 'edit' ? params : undefined}
          {...first}
        />
        <Screen name={Route.BalanceAlert_SelectAccount} component={SelectAccount} />
        <Screen name={Route.BalanceAlert_ChooseDirection} component={ChooseDirection} />
        <Screen name={Route.BalanceAlert_EnterAmount} component={EnterAmount} />
      </Navigator>
    </OverlayHost>
  );
}
