/*
 * Leads the user from accounts to transactions to a confirmation, and reports the moves made
 * through its buttons and callbacks to analytics. The screens get callbacks that first report a
 * move and then make it. What one step has collected travels to the next as route parameters,
 * which are spread into that screen's props.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { AppModalCloseButton_Deprecated, HeaderArrow, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const report = (action: string): void => trackEvent(`manual_income_flow ${action}`);

const Accounts = fullScreen(Route.ManualIncome_AccountSelection, {
  props: ({ navigation }) => ({
    navigateToSelectTransactions: (params) => {
      report('navigate_to_select_transactions');
      navigation.navigate(Route.ManualIncome_TransactionSelection, params);
    },
  }),
});

const Transactions = fullScreen(Route.ManualIncome_TransactionSelection, {
  props: ({ route, navigation }) => ({
    ...route.params,
    navigateToConfirmIncome: (params) => {
      report('navigate_to_confirm_income');
      navigation.navigate(Route.ManualIncome_IncomeConfirmation, params);
    },
  }),
});

const Confirmation = fullScreen(Route.ManualIncome_IncomeConfirmation, {
  props: ({ route, navigation, closeModal }) => ({
    ...route.params,
    // The inner call reaches the `closeModal` destructured above, not this property, so it doesn't
    // call itself. This way of closing is reported as the end of the flow, while the header's
    // button reports a cancellation.
    closeModal: () => {
      report('reached_end_of_flow');
      void closeModal();
    },
    // Same move as the header's arrow, but reported under its own name.
    goBack: () => {
      report('navigate_back_to_select_transactions');
      navigation.goBack();
    },
  }),
});

/**
 * Lets the user select the transactions that are their income, if the app has not detected them.
 */
export function ManualIncomeNavigator() {
  const header = useBareHeader();
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={Route.ManualIncome_AccountSelection}
        screenOptions={({ navigation }) => ({
          ...header,
          // Also present on the first screen, where this stack has nothing to pop and React
          // Navigation hands `goBack` to the parent navigator.
          headerLeft: () => (
            <HeaderArrow
              onPress={() => {
                report('navigate_backwards');
                navigation.goBack();
              }}
            />
          ),
          headerRight: () => (
            <AppModalCloseButton_Deprecated
              routeName={Route.AppModal_ManualIncome}
              onClose={() => report('flow_cancelled_by_user')}
            />
          ),
        })}
      >
        <Screen name={Route.ManualIncome_AccountSelection} component={Accounts} />
        <Screen name={Route.ManualIncome_TransactionSelection} component={Transactions} />
        <Screen name={Route.ManualIncome_IncomeConfirmation} component={Confirmation} />
      </Navigator>
    </OverlayHost>
  );
}
