/*
 * Builds the stack for deposits and withdrawals and connects its screens through callbacks. A
 * deposit is one screen that shows a toast and closes the modal. A withdrawal goes from the form
 * to a confirmation, then to a survey and to the survey's own confirmation, with the transaction
 * id passed along as the survey's context. After the form and after the survey the stack is reset
 * rather than pushed, so that a step that has been sent can't be reached again.
 */
import {
  AppModalCloseButton_Deprecated,
  CloseButton_Deprecated,
  OverlayHost,
} from '~/component-library';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * What the survey link needs from a confirmation screen. Both versions of the confirmation fit it,
 * so they can share the helpers below.
 */
type Confirmation = { route: { params: { transactionId: string } }; navigation: AppNavigation };

/**
 * Returns a handler instead of navigating at once, so it can serve as the confirmation's `onDone`
 * and as the press handler of its close button.
 */
const toSurvey =
  ({ route, navigation }: Confirmation) =>
  () =>
    navigation.navigate(Route.FinancialGoals_WithdrawalSurvey, {
      contextId: route.params.transactionId,
    });

/**
 * Replaces the stack's usual close button, which would close the modal. On a confirmation, closing
 * leads to the survey first, just as finishing does.
 */
const confirmationHeader = (screen: Confirmation) => ({
  headerRight: () => <CloseButton_Deprecated onPress={toSurvey(screen)} />,
});

/**
 * The success toast and the closing of the modal are separate callbacks, so the screen decides
 * when each of them happens.
 */
const Deposit = fullScreen(Route.FinancialGoals_TransferMoney, {
  props: ({ route, closeModal }) => ({
    accountId: route.params.accountId,
    onTransferSuccess: () =>
      showGoalsToast({ description: 'Deposit processing', variant: 'success' }),
    onFinishedDeposit: closeModal,
  }),
});

/**
 * The form's result becomes the params of the confirmation. It must contain the `transactionId`,
 * which the survey needs later.
 */
const Withdrawal = fullScreen(Route.FinancialGoals_Withdrawal, {
  props: ({ route, navigation, closeModal }) => ({
    accountId: route.params.accountId,
    onClose: closeModal,
    // Removes the form, so that going back can't send it again.
    onSuccess: (params) =>
      navigation.reset({
        index: 0,
        routes: [{ name: Route.FinancialGoals_WithdrawConfirmationV2, params }],
      }),
  }),
});

/**
 * `onDone` comes after the spread, so a route param of the same name can't replace it.
 */
const ConfirmationV1 = fullScreen(Route.FinancialGoals_WithdrawConfirmation, {
  props: (screen) => ({ ...screen.route.params, onDone: toSurvey(screen) }),
});
const ConfirmationV2 = fullScreen(Route.FinancialGoals_WithdrawConfirmationV2, {
  props: (screen) => ({ ...screen.route.params, onDone: toSurvey(screen) }),
});

/**
 * The survey hides the stack's header, so `onClose` is how this screen gets a way to close the
 * modal.
 */
const Survey = fullScreen(Route.FinancialGoals_WithdrawalSurvey, {
  props: ({ route, navigation, closeModal }) => ({
    surveySlug: 'financial-goals-withdrawal-survey',
    contextId: route.params.contextId,
    // Leaves the confirmation as the single route, so going back can't open the survey and submit
    // it a second time.
    onSubmit: (params) =>
      navigation.reset({
        index: 0,
        routes: [{ name: Route.FinancialGoals_WithdrawalSurveyConfirmation, params }],
      }),
    onClose: closeModal,
  }),
});

/**
 * The last step, where finishing closes the whole modal.
 */
const SurveyConfirmation = fullScreen(Route.FinancialGoals_WithdrawalSurveyConfirmation, {
  props: ({ route, closeModal }) => ({ ...route.params, onDone: closeModal }),
});

/** Moves money between a goal and the account that funds it. */
export function FinancialGoalsTransferNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_FinancialGoalsMakeTransfer>) {
  // These options are the defaults for the stack, and a screen's own `options` win over them. The
  // title is therefore “Withdraw” unless a screen such as the deposit changes it. Any type other
  // than 'withdraw' starts with the deposit.
  const header = useBareHeader();
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={
          params.type === 'withdraw'
            ? Route.FinancialGoals_Withdrawal
            : Route.FinancialGoals_TransferMoney
        }
        screenOptions={{
          ...header,
          headerTitle: 'Withdraw',
          headerTitleAlign: 'center',
          gestureEnabled: false,
          headerRight: () => (
            <AppModalCloseButton_Deprecated routeName={Route.AppModal_FinancialGoalsMakeTransfer} />
          ),
        }}
      >
        <Screen
          name={Route.FinancialGoals_TransferMoney}
          component={Deposit}
          initialParams={params}
          options={{ headerTitle: 'Deposit' }}
        />
        <Screen
          name={Route.FinancialGoals_Withdrawal}
          component={Withdrawal}
          initialParams={params}
        />
        <Screen
          name={Route.FinancialGoals_WithdrawConfirmation}
          component={ConfirmationV1}
          options={confirmationHeader}
        />
        <Screen
          name={Route.FinancialGoals_WithdrawConfirmationV2}
          component={ConfirmationV2}
          options={confirmationHeader}
        />
        <Screen
          name={Route.FinancialGoals_WithdrawalSurvey}
          component={Survey}
          options={{ headerShown: false }}
        />
        <Screen
          name={Route.FinancialGoals_WithdrawalSurveyConfirmation}
          component={SurveyConfirmation}
          options={{ headerShown: false }}
        />
      </Navigator>
    </OverlayHost>
  );
}
