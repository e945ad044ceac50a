/*
 * Leads from a search page to a form, either directly or through a page for attaching
 * transactions. Each page hands its result to the next one as route parameters. The two callbacks
 * from the modal's own parameters take another path: the navigator keeps them and gives them
 * straight to the form.
 */
import { AppModalCloseButton_Deprecated, HeaderArrow, OverlayHost } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { screenFor } from '../screenFor';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const Search = fullScreen(Route.ManualBill_Search, {
  props: ({ route, navigation, closeModal }) => ({
    ...route.params,
    navigateToAttachTransactions: (params) =>
      navigation.navigate(Route.ManualBill_AttachTransactions, params),
    // The search can go straight to the form, so the form must also work for a user who never saw
    // the page for attaching transactions.
    navigateToManualBillForm: (params) => navigation.navigate(Route.ManualBill_Form, params),
    onRequestClose: closeModal,
  }),
});

/**
 * This frame replaces the standard one as a whole, so it has to name its own status bar color.
 */
const AttachTransactions = fullScreen(Route.ManualBill_AttachTransactions, {
  frame: { statusBarColor: 'transparent', backgroundColor: 'qz-color-surface-default' },
  props: ({ route, navigation }) => ({
    routeParams: route.params,
    navigateToManualBillForm: (params) => navigation.navigate(Route.ManualBill_Form, params),
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

/**
 * The form is not built with `fullScreen`, because it needs values that exist only while the
 * navigator renders. Its frame is written out in the navigator instead.
 */
const Form = screenFor(Route.ManualBill_Form);

/** Lets the user add a manual bill: its company, past transactions, amount and schedule. */
export function ManualBillCreateNavigator({ route }: ScreenProps<Route.AppModal_ManualBillCreate>) {
  // Takes the callbacks out, so that `search` holds just what the search page spreads into its
  // screen's props.
  const { onCreateManualBill, assignToTransaction, ...search } = route.params;
  const header = useBareHeader();
  const closeModal = useCloseModal();
  return (
    <OverlayHost>
      <Navigator
        screenOptions={({ navigation }) => ({
          ...header,
          // Comes after `...header`, so this arrow wins over a `headerLeft` from there.
          headerLeft: () => <HeaderArrow direction="left" onPress={() => navigation.goBack()} />,
        })}
      >
        <Screen
          name={Route.ManualBill_Search}
          component={Search}
          initialParams={search}
          options={{
            // The search is the first page of the stack and has nothing to go back to, so it drops
            // the arrow and offers a close button.
            headerLeft: () => null,
            headerRight: () => (
              <AppModalCloseButton_Deprecated routeName={Route.AppModal_ManualBillCreate} />
            ),
          }}
        />
        <Screen name={Route.ManualBill_AttachTransactions} component={AttachTransactions} />
        <Screen name={Route.ManualBill_Form}>
          {({ route: { params }, navigation }) => (
            <ScreenWrapper_Deprecated
              type="full"
              route={Route.ManualBill_Form}
              statusBarColor="qz-component-screenNavigation-fill-primary"
            >
              <Form
                routeParams={params}
                setNavigationOptions={navigation.setOptions.bind(navigation)}
                onRequestClose={closeModal}
                onCreateManualBill={onCreateManualBill}
                assignToTransaction={assignToTransaction}
              />
            </ScreenWrapper_Deprecated>
          )}
        </Screen>
      </Navigator>
    </OverlayHost>
  );
}
