/*
 * Defines the steps of the budget setup and, for each, where the user goes next. Plain steps are
 * built by `leadsTo`; the others have their own `props` because they branch, pass data on or need
 * a different callback. Income can be accepted, searched for or estimated, and the accepted and
 * estimated paths meet again at the bills interstitial. After the bills, the choice about savings
 * decides whether the slider comes before the confirmation.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { fullScreen } from '../screenEntry';

/**
 * The routes that `leadsTo` may open. It navigates without parameters, so a route that needs them,
 * such as the confirmation, doesn't belong here.
 */
type Step =
  | Route.Budget_WorkflowIncomeSelection
  | Route.Budget_Workflow_Interstitial_Bills
  | Route.Budget_WorkflowBillsAndUtils
  | Route.Budget_WorkflowIdentifyBills
  | Route.Budget_WorkflowIdentifyUtils
  | Route.Budget_WorkflowIdentifySubscriptions
  | Route.Budget_WorkflowIdentifyOther
  | Route.Budget_WorkflowBillSummary
  | Route.Budget_WorkflowBillSelection
  | Route.Budget_Workflow_SpendingSavingSlider;

/**
 * Asks for no more than `leadsTo` uses, so that one function fits routes with different
 * parameters.
 */
type Screen = Pick<ScreenProps, 'navigation'> & { route: { params?: { onContinue?: () => void } } };

/**
 * Opens `next` when the user continues, unless the step's parameters contain another `onContinue`.
 */
const leadsTo = (next: Step) => ({
  // `??` falls back only if `onContinue` is null or undefined, and a replacement takes over the
  // whole move: `next` isn't opened as well.
  props: ({ route, navigation }: Screen) => ({
    onContinue: route.params?.onContinue ?? (() => navigation.navigate(next)),
  }),
});

export const BudgetWorkFlowEntryNavigatorScreen = fullScreen(Route.Budget_WorkFlow_Entry, {
  frame: ({ route }) => ({
    statusBarColor: 'qz-component-screenNavigation-fill-primary',
    screenTrackingProps: { openedFrom: route.params?.entryPoint },
  }),
  props: ({ navigation }) => ({
    onStartMyBudgetClick: () => navigation.navigate(Route.Budget_Workflow_Identify_Income),
  }),
});

export const BudgetWorkflowIdentifyIncomeNavigatorScreen = fullScreen(
  Route.Budget_Workflow_Identify_Income,
  {
    // Three ways on: accept the income shown, search for missing income with the excluded
    // transaction ids passed along, or enter an estimate.
    props: ({ navigation }) => ({
      onContinue: () => navigation.navigate(Route.Budget_WorkflowIncomeSelection),
      onMissingIncome: (excludedTransactionIdsDict) =>
        navigation.navigate(Route.Budget_Workflow_Search_Income, { excludedTransactionIdsDict }),
      onSetEarningsManually: () => navigation.navigate(Route.Budget_Workflow_Estimate_Earnings),
    }),
  },
);

export const BudgetWorkflowSearchIncomeNavigatorScreen = fullScreen(
  Route.Budget_Workflow_Search_Income,
  {
    props: ({ route, navigation }) => ({
      ...route.params,
      // `popTo` returns to the income screen already in the stack and removes the search;
      // `navigate` could put a second copy on top.
      navigateBackToIncomeScreen: () => navigation.popTo(Route.Budget_Workflow_Identify_Income),
    }),
  },
);

export const BudgetWorkflowEstimateEarningsNavigatorScreen = fullScreen(
  Route.Budget_Workflow_Estimate_Earnings,
  leadsTo(Route.Budget_Workflow_Interstitial_Bills),
);
export const BudgetWorkflowIncomeSelectionNavigatorScreen = fullScreen(
  Route.Budget_WorkflowIncomeSelection,
  leadsTo(Route.Budget_Workflow_Interstitial_Bills),
);
export const BudgetWorkflowInterstitialBillsNavigatorScreen = fullScreen(
  Route.Budget_Workflow_Interstitial_Bills,
  leadsTo(Route.Budget_WorkflowBillsAndUtils),
);
export const BudgetWorkflowBillsAndUtilsNavigatorScreen = fullScreen(
  Route.Budget_WorkflowBillsAndUtils,
  leadsTo(Route.Budget_WorkflowIdentifyBills),
);
export const BudgetWorkflowIdentifyBillsNavigatorScreen = fullScreen(
  Route.Budget_WorkflowIdentifyBills,
  leadsTo(Route.Budget_WorkflowIdentifyUtils),
);
export const BudgetWorkflowIdentifyUtilsNavigatorScreen = fullScreen(
  Route.Budget_WorkflowIdentifyUtils,
  leadsTo(Route.Budget_WorkflowIdentifySubscriptions),
);
export const BudgetWorkflowIdentifySubscriptionsNavigatorScreen = fullScreen(
  Route.Budget_WorkflowIdentifySubscriptions,
  leadsTo(Route.Budget_WorkflowIdentifyOther),
);
export const BudgetWorkflowIdentifyOtherNavigatorScreen = fullScreen(
  Route.Budget_WorkflowIdentifyOther,
  leadsTo(Route.Budget_WorkflowBillSummary),
);
export const BudgetWorkflowSummaryNavigatorScreen = fullScreen(
  Route.Budget_WorkflowBillSummary,
  leadsTo(Route.Budget_WorkflowBillSelection),
);
export const BudgetWorkflowInterstitialSpendingSavingsNavigatorScreen = fullScreen(
  Route.Budget_Workflow_Interstitial_SpendingSavings,
  leadsTo(Route.Budget_Workflow_SpendingSavingSlider),
);

export const BudgetWorkflowBudgetSelectionNavigatorScreen = fullScreen(
  Route.Budget_WorkflowBillSelection,
  {
    props: ({ route, navigation }) => ({
      entryPoint: route.params?.entryPoint,
      // With savings, the interstitial and the slider come first, and the confirmation gets
      // `savingsInBudgets: true` from the slider's step. Without, the confirmation opens at once
      // with the falsy value chosen here.
      onContinue: ({ savingsInBudgets }) =>
        savingsInBudgets
          ? navigation.navigate(Route.Budget_Workflow_Interstitial_SpendingSavings)
          : navigation.navigate(Route.Budget_WorkflowBudgetConfirmation, { savingsInBudgets }),
    }),
  },
);

export const BudgetWorkflowSpendingSavingSliderNavigatorScreen = fullScreen(
  Route.Budget_Workflow_SpendingSavingSlider,
  {
    props: ({ route, navigation }) => ({
      entryPoint: route.params?.entryPoint,
      // True without a check, because the selection step opens this path just when savings are
      // included.
      onContinue: () =>
        navigation.navigate(Route.Budget_WorkflowBudgetConfirmation, { savingsInBudgets: true }),
    }),
  },
);

export const BudgetWorkflowBudgetConfirmationNavigatorScreen = fullScreen(
  Route.Budget_WorkflowBudgetConfirmation,
  {
    props: ({ route }) => route.params,
  },
);
