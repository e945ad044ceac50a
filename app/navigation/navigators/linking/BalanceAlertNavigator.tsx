/*
 * Runs the modal that creates or edits one balance alert. The mode picks one of two form pages,
 * and the form opens a picker page for the account, direction or amount. A picker returns to the
 * form with goBack, while the form itself closes the whole modal. Two factories build the five
 * pages, so forms and pickers each share one set of props.
 */
import {
  AppModalCloseButton_Deprecated,
  BackButton_Deprecated,
  OverlayHost,
} from '~/component-library';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { BalanceAlertOpeners } from '~/screens/BalanceAlerts/BalanceAlertOpeners';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import type { ScreenProps } from '../screenTypes';
import { useHeaderStyles } from '../useHeaderStyles';

/**
 * An edit must name its alert, and a create can't have an id yet. The union makes the compiler
 * check this at the call.
 */
type Params = { mode: 'create' } | { mode: 'edit'; balanceAlertId: string };

const { Navigator, Screen } = createStackNavigator();

const frame = {
  statusBarColor: 'qz-color-surface-subtle',
  backgroundColor: 'qz-color-surface-subtle',
} as const;

/**
 * Gives the form one function per picker. The form chooses the params, which pass through
 * unchanged and become the picker's props.
 */
const getOpeners = (navigation: AppNavigation): BalanceAlertOpeners => ({
  navigateToBalanceAlertSelectAccount: (params) =>
    navigation.navigate(Route.BalanceAlert_SelectAccount, params),
  navigateToBalanceAlertChooseDirection: (params) =>
    navigation.navigate(Route.BalanceAlert_ChooseDirection, params),
  navigateToBalanceAlertEnterAmount: (params) =>
    navigation.navigate(Route.BalanceAlert_EnterAmount, params),
});

const form = (route: Route) =>
  fullScreen(route, {
    frame,
    // Create mode has no id in its params, so balanceAlertId is undefined there. That is how the
    // two forms' props differ.
    props: ({ route: { params }, navigation }) => ({
      ...getOpeners(navigation),
      balanceAlertId: params?.balanceAlertId,
      setNavigationOptions: navigation.setOptions.bind(navigation),
      // Closes the modal by name, because the form is the first page and has no page of this stack
      // to go back to.
      onRequestClose: () => void closeAppModal(Route.AppModal_BalanceAlert),
    }),
  });

/**
 * Spreads the params into props and adds goBack last, so a param of that name can't replace it.
 */
const picker = (route: Route) =>
  fullScreen(route, {
    frame,
    props: ({ route: { params }, navigation }) => ({ ...params, goBack: navigation.goBack }),
  });

/**
 * The pages are built once, when the module loads. Calling the factories inside the navigator
 * would make a new component type on every render, and React would remount the page and lose its
 * state.
 */
const Create = form(Route.BalanceAlert_Create);
const Edit = form(Route.BalanceAlert_Edit);
const SelectAccount = picker(Route.BalanceAlert_SelectAccount);
const ChooseDirection = picker(Route.BalanceAlert_ChooseDirection);
const EnterAmount = picker(Route.BalanceAlert_EnterAmount);

/** One balance alert, with a page for each of its values. */
export function BalanceAlertNavigator({ route: { params } }: ScreenProps<Params>) {
  const { headerSurfaceSubtle } = useHeaderStyles();
  // Given to both forms, although just one is the first page in a given mode. The null headerLeft
  // removes the back button there, since no page lies behind it.
  const first = { initialParams: params, options: { headerLeft: () => null } };
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={
          params.mode === 'edit' ? Route.BalanceAlert_Edit : Route.BalanceAlert_Create
        }
        screenOptions={({ navigation }) => ({
          headerTitle: '',
          headerStyle: headerSurfaceSubtle,
          headerBackVisible: false,
          // Shown on the pickers, where it returns to the form. The forms override it.
          headerLeft: () => <BackButton_Deprecated onPress={() => navigation.goBack()} />,
          headerRight: () => (
            <AppModalCloseButton_Deprecated routeName={Route.AppModal_BalanceAlert} />
          ),
        })}
      >
        <Screen name={Route.BalanceAlert_Create} component={Create} {...first} />
        <Screen name={Route.BalanceAlert_Edit} component={Edit} {...first} />
        <Screen name={Route.BalanceAlert_SelectAccount} component={SelectAccount} />
        <Screen name={Route.BalanceAlert_ChooseDirection} component={ChooseDirection} />
        <Screen name={Route.BalanceAlert_EnterAmount} component={EnterAmount} />
      </Navigator>
    </OverlayHost>
  );
}
