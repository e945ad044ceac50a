/*
 * Connects the pages for viewing, editing and deleting one goal. The pages know nothing of each
 * other: the `props` functions here turn their callbacks into navigation. Deletion can start from
 * the details or the edit form, passes through a separate confirmation modal, and continues in
 * this stack with a survey and a final page. What the final page needs is collected in the route
 * parameters along the way.
 */
import { OverlayHost } from '~/component-library';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { openDepositModal, openWithdrawModal } from '~/navigation/helpers/goals/goalNavigation';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';

const { Navigator, Screen } = createStackNavigator();

/**
 * Nothing is deleted here. The modal calls back with the source account once the user agrees, and
 * the captured `navigation` then opens the survey in this stack rather than in the modal's. `void`
 * marks the result as deliberately unused.
 */
const askToDelete = (navigation: AppNavigation, goal: SavingsGoal) =>
  void openModal(Route.AppModal_FinancialGoalsDeleteAreYouSure, {
    goal,
    onDeleteGoal: (sourceAccount) =>
      navigation.navigate(Route.FinancialGoalsDetails_DeleteSurvey, { goal, sourceAccount }),
  });

const Goal = fullScreen(Route.FinancialGoalsDetails_Goal, {
  frame: { statusBarColor: 'transparent' },
  props: ({ route, navigation, closeModal }) => ({
    ...route.params,
    onClose: closeModal,
    // The request from the page becomes the parameters of the edit form as it is, including the
    // goal that the form needs for deletion.
    navigateToSavingsGoalEdit: (request) =>
      navigation.navigate(Route.FinancialGoalsDetails_Edit, request),
    navigateToGoalDeposit: openDepositModal,
    navigateToGoalWithdraw: openWithdrawModal,
    navigateToDeleteGoal: (goal) => askToDelete(navigation, goal),
  }),
});

const Edit = fullScreen(Route.FinancialGoalsDetails_Edit, {
  props: ({ route: { params }, navigation }) => ({
    ...params,
    // The wrapper keeps whatever the button passes to its handler away from `goBack`.
    onBackButtonPress: () => navigation.goBack(),
    onDeleteGoal: () => askToDelete(navigation, params.goal),
  }),
});

const DeleteSurvey = fullScreen(Route.FinancialGoalsDetails_DeleteSurvey, {
  // The survey gets only the goal. The source account stays in `params` and is passed on when the
  // survey is finished.
  props: ({ route: { params }, navigation }) => ({
    goal: params.goal,
    // Returns to the page where the deletion began and leaves the modal open.
    onCloseButtonPress: () => navigation.goBack(),
    // Removes the earlier screens, because they show the deleted goal.
    onContinue: (closureResult) =>
      navigation.reset({
        index: 0,
        routes: [
          {
            name: Route.FinancialGoalsDetails_DeleteConfirmation,
            params: { ...params, closureResult },
          },
        ],
      }),
  }),
});

/**
 * Receives the goal, the source account and the closure result. It is the only page left in the
 * stack, so continuing closes the modal.
 */
const DeleteConfirmation = fullScreen(Route.FinancialGoalsDetails_DeleteConfirmation, {
  props: ({ route, closeModal }) => ({ ...route.params, onContinue: closeModal }),
});

/** The pages of one goal: its details, its edit form, and the steps to delete it. */
export function FinancialGoalsDetailsNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_FinancialGoalDetails>) {
  // Callers pass either a whole goal or two ids, and both are reduced to ids. A goal `g1` whose
  // destination account is `a1` gives `{ goalId: 'g1', accountId: 'a1' }`.
  const ids =
    'goal' in params
      ? { goalId: params.goal.id, accountId: params.goal.config.destinationAccount.id }
      : { goalId: params.goalId, accountId: params.accountId };
  // Only the first page has initial parameters; the others depend on those given when they are
  // opened.
  return (
    <OverlayHost>
      <Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
        <Screen name={Route.FinancialGoalsDetails_Goal} component={Goal} initialParams={ids} />
        <Screen name={Route.FinancialGoalsDetails_Edit} component={Edit} />
        <Screen name={Route.FinancialGoalsDetails_DeleteSurvey} component={DeleteSurvey} />
        <Screen
          name={Route.FinancialGoalsDetails_DeleteConfirmation}
          component={DeleteConfirmation}
        />
      </Navigator>
    </OverlayHost>
  );
}
