/*
 * Arranges the steps of the budget setup in one stack and gives them a common header.
 * `BudgetWorkflowRun` encloses the navigator, so it stays mounted while the user moves between
 * steps. The shared screen options supply the title, back arrow and close button, and single steps
 * override them where leaving works differently. `isFirst` decides both whether the arrow appears
 * and whether Android's back button must ask before exiting. The caller picks the first step, and
 * its entry point and completion callback reach the steps as initial params.
 */
import { AppModalCloseButton_Deprecated, HeaderArrow, OverlayHost } from '~/component-library';
import { SystemBack } from '~/navigation/frames/SystemBack';
import type { BudgetModalParams } from '~/navigation/helpers/budget/budgetParams';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { BudgetWorkflowRun, type Presets } from '~/screens/budget/workflow/BudgetWorkflowRun';
import { BudgetWorkflowHeaderCloseButton } from '~/screens/budget/workflow/frame/BudgetWorkflowHeaderCloseButton';
import { useAskToExit } from '~/screens/budget/workflow/frame/useAskToExit';
import { WorkflowHeader } from '~/screens/budget/workflow/frame/WorkflowHeader';
import { createStackNavigator } from '../createStackNavigator';
import { useHeaderStyles } from '../useHeaderStyles';
import * as steps from './workflowSteps';

const { Navigator, Screen } = createStackNavigator();

/**
 * Compares keys, not names, so a second instance of the same step further up the stack does not
 * count as the first.
 */
const isFirst = ({ route, navigation }: Pick<ScreenProps, 'route' | 'navigation'>) =>
  navigation.getState().routes[0]?.key === route.key;

/**
 * Asks for the user's income. If the setup starts with this step, Android's back button asks
 * whether to exit the setup.
 */
function IdentifyIncome(screen: ScreenProps<Route.Budget_Workflow_Identify_Income>) {
  // Called even when the result goes unused, because a hook must run on every render.
  const askToExit = useAskToExit();
  const step = <steps.BudgetWorkflowIdentifyIncomeNavigatorScreen {...screen} />;
  // When `BudgetNavigator` gets `skipEntry`, this step is at index 0 and is wrapped. After the
  // entry step it is at index 1, and the back button keeps its normal effect of returning there.
  return isFirst(screen) ? <SystemBack onPress={askToExit}>{step}</SystemBack> : step;
}

interface Props extends Pick<BudgetModalParams, 'entryPoint' | 'onCompleteBudgetOnboarding'> {
  /**
   * The navigator reads this when it mounts; a later change does not move the user to another
   * step.
   */
  initialRouteName: Route;
  /** The modal that contains the setup and closes at the end. */
  modal?: Route;
  presets?: Presets;
}

export function BudgetWorkflowNavigator({
  initialRouteName,
  modal = Route.AppModal_Budget,
  presets,
  entryPoint,
  onCompleteBudgetOnboarding,
}: Props) {
  const { headerPrimary } = useHeaderStyles();

  /**
   * Header options for steps whose close button leaves the setup without asking for confirmation.
   */
  const closesAtOnce = (onClose?: () => void) => ({
    // A screen's own options take precedence over `screenOptions`, so spreading this result into
    // them replaces the close button that applies to the other steps. `modal` has to name the
    // modal that really contains the setup, since the button closes that route. The confirmation
    // step passes the completion callback, so closing there also reports that the setup is done,
    // while the entry and interstitial steps pass none.
    headerRight: () => <AppModalCloseButton_Deprecated routeName={modal} onClose={onClose} />,
  });

  // `initialParams` are merged with the params a step is opened with, and the latter win. The
  // confirmation step therefore starts from `savingsInBudgets: false`, and opening it with true
  // also empties its title, because that option is spread last.
  return (
    <BudgetWorkflowRun presets={presets}>
      <OverlayHost>
        <Navigator
          initialRouteName={initialRouteName}
          screenOptions={({ route, navigation }) => ({
            headerStyle: headerPrimary,
            headerTitleAlign: 'center',
            headerBackVisible: false,
            // The title depends on the route's name, so a new step needs a name that
            // `WorkflowHeader` can handle, or its own `headerTitle` as the entry step has.
            headerTitle: () => <WorkflowHeader routeName={route.name} />,
            // The first step has no back arrow, because going back would leave the setup.
            headerLeft: () =>
              isFirst({ route, navigation }) ? null : (
                <HeaderArrow direction="left" onPress={() => navigation.goBack()} />
              ),
            // Applies to any step that does not spread `closesAtOnce` into its options.
            headerRight: () => <BudgetWorkflowHeaderCloseButton />,
          })}
        >
          <Screen
            name={Route.Budget_WorkFlow_Entry}
            component={steps.BudgetWorkFlowEntryNavigatorScreen}
            initialParams={{ entryPoint }}
            options={{ ...closesAtOnce(), headerTitle: '', headerLeft: () => null }}
          />
          <Screen name={Route.Budget_Workflow_Identify_Income} component={IdentifyIncome} />
          <Screen
            name={Route.Budget_Workflow_Search_Income}
            component={steps.BudgetWorkflowSearchIncomeNavigatorScreen}
          />
          <Screen
            name={Route.Budget_Workflow_Estimate_Earnings}
            component={steps.BudgetWorkflowEstimateEarningsNavigatorScreen}
          />
          <Screen
            name={Route.Budget_WorkflowIncomeSelection}
            component={steps.BudgetWorkflowIncomeSelectionNavigatorScreen}
          />
          <Screen
            name={Route.Budget_Workflow_Interstitial_Bills}
            component={steps.BudgetWorkflowInterstitialBillsNavigatorScreen}
            options={closesAtOnce()}
          />
          <Screen
            name={Route.Budget_WorkflowBillsAndUtils}
            component={steps.BudgetWorkflowBillsAndUtilsNavigatorScreen}
          />
          <Screen
            name={Route.Budget_WorkflowIdentifyBills}
            component={steps.BudgetWorkflowIdentifyBillsNavigatorScreen}
          />
          <Screen
            name={Route.Budget_WorkflowIdentifyUtils}
            component={steps.BudgetWorkflowIdentifyUtilsNavigatorScreen}
          />
          <Screen
            name={Route.Budget_WorkflowIdentifySubscriptions}
            component={steps.BudgetWorkflowIdentifySubscriptionsNavigatorScreen}
          />
          <Screen
            name={Route.Budget_WorkflowIdentifyOther}
            component={steps.BudgetWorkflowIdentifyOtherNavigatorScreen}
          />
          <Screen
            name={Route.Budget_WorkflowBillSummary}
            component={steps.BudgetWorkflowSummaryNavigatorScreen}
          />
          <Screen
            name={Route.Budget_WorkflowBillSelection}
            component={steps.BudgetWorkflowBudgetSelectionNavigatorScreen}
            initialParams={{ entryPoint }}
          />
          <Screen
            name={Route.Budget_Workflow_Interstitial_SpendingSavings}
            component={steps.BudgetWorkflowInterstitialSpendingSavingsNavigatorScreen}
          />
          <Screen
            name={Route.Budget_Workflow_SpendingSavingSlider}
            component={steps.BudgetWorkflowSpendingSavingSliderNavigatorScreen}
            initialParams={{ entryPoint }}
          />
          <Screen
            name={Route.Budget_WorkflowBudgetConfirmation}
            component={steps.BudgetWorkflowBudgetConfirmationNavigatorScreen}
            initialParams={{ savingsInBudgets: false, onCompleteBudgetOnboarding }}
            options={({ route }) => ({
              ...closesAtOnce(onCompleteBudgetOnboarding),
              ...(route.params.savingsInBudgets && { headerTitle: '' }),
            })}
          />
        </Navigator>
      </OverlayHost>
    </BudgetWorkflowRun>
  );
}
