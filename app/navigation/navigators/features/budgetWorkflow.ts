/*
 * Lists the steps of the budget setup workflow and of the manual income flow, with the parameters
 * and the loader of each. Most workflow steps share the Step type, whose callback lets a step be
 * used outside the normal sequence. The manual income steps instead pass on what was chosen:
 * account ids go to the transaction step and transaction ids to the confirmation. Several loaders
 * import the same module and take different exports from it.
 */
import { Route } from '~/navigation/helpers/Route';
import type { BudgetModalParams } from '~/navigation/helpers/budget/budgetParams';
import type { BudgetWorkflowIncomeSelectionCustomScreen as CustomAmount } from '~/screens/budget/workflow/custom/customAmountScreens';
import type { BudgetWorkflowConfirmation } from '~/screens/budget/workflow/save/BudgetWorkflowConfirmation';
import type { EditSavingsTargetModal } from '~/screens/budget/workflow/split/EditSavingsTargetModal';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * The parameters of a step. If there is an `onContinue`, the step calls it instead of opening the
 * next step.
 */
type Step = { onContinue?: () => void } | undefined;
/**
 * Used by steps that need to know where the workflow was opened from. It is picked from
 * BudgetModalParams, so the accepted entry points are the same as for the budget modal. Step has
 * no entryPoint and this type has no onContinue, so a route can't switch between the two without
 * affecting its callers.
 */
type Opened = Pick<BudgetModalParams, 'entryPoint'> | undefined;

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Budget_WorkFlow_Entry]: Opened;
    [Route.Budget_Workflow_Identify_Income]: undefined;
    /**
     * The ids are the keys of this object, so testing whether a transaction is excluded is a
     * lookup by id. With { t1: true }, t1 counts as an entry and t2 doesn't. The values are typed
     * unknown, so code can't use them without first checking what they are.
     */
    [Route.Budget_Workflow_Search_Income]: { excludedTransactionIdsDict: Record<string, unknown> };
    /**
     * A caller may pass nothing, {} or a callback. The first two are equivalent and give the usual
     * move to the following step, so the screen must test for the callback and not just for the
     * object.
     */
    [Route.Budget_Workflow_Estimate_Earnings]: Step;
    [Route.Budget_WorkflowIncomeSelection]: Step;
    [Route.Budget_Workflow_Interstitial_Bills]: Step;
    [Route.Budget_WorkflowBillsAndUtils]: Step;
    [Route.Budget_WorkflowIdentifyBills]: Step;
    [Route.Budget_WorkflowIdentifyUtils]: Step;
    [Route.Budget_WorkflowIdentifySubscriptions]: Step;
    [Route.Budget_WorkflowIdentifyOther]: Step;
    [Route.Budget_WorkflowBillSummary]: Step;
    /**
     * Typed as Opened, unlike the summary step before it, so a caller can't supply onContinue to
     * redirect what happens afterwards.
     */
    [Route.Budget_WorkflowBillSelection]: Opened;
    [Route.Budget_Workflow_Interstitial_SpendingSavings]: Step;
    [Route.Budget_Workflow_SpendingSavingSlider]: Opened;
    /**
     * Derived from the confirmation component itself, so a prop added there as required becomes
     * required for everyone who opens this step.
     */
    [Route.Budget_WorkflowBudgetConfirmation]: ParamsFrom<typeof BudgetWorkflowConfirmation>;
    /**
     * CustomAmount is a local alias for the income version of the custom amount screen. The bill
     * route below uses it too, so both routes accept the same params, and a change to the income
     * screen's props changes what callers of either must pass.
     */
    [Route.AppModal_BudgetWorkflowIncomeSelectionCustom]: ParamsFrom<typeof CustomAmount>;
    [Route.AppModal_BudgetWorkflowBillSelectionCustom]: ParamsFrom<typeof CustomAmount>;
    [Route.AppModal_Budget_Workflow_EditSavingsTargetModal]: ParamsFrom<
      typeof EditSavingsTargetModal
    >;
    [Route.AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry]: undefined;
    [Route.AppModal_ManualIncome]: undefined;
    [Route.ManualIncome_AccountSelection]: undefined;
    /**
     * The account step must have finished before this one opens, because the ids are required. The
     * type does allow an empty array, so it doesn't prove that an account was selected.
     */
    [Route.ManualIncome_TransactionSelection]: { selectedAccountsIds: string[] };
    /**
     * Carries transaction ids rather than the account ids of the step before. Both are string
     * arrays, but the different field names stop one from being passed in place of the other.
     */
    [Route.ManualIncome_IncomeConfirmation]: { selectedTransactionIds: string[] };
    [Route.AppModal_ManualIncomeCantLinkIncomeAccountScreen]: undefined;
  }
}

/**
 * The loaders can be called in any order, since each imports what it needs by itself. The sequence
 * of steps isn't decided by the order of the keys here, so moving an entry doesn't change the
 * workflow.
 */
export const budgetWorkflow = {
  [Route.Budget_WorkFlow_Entry]: async () =>
    (await import('~/screens/budget/workflow/BudgetWorkflowEntry')).BudgetWorkflowEntry,
  [Route.Budget_Workflow_Identify_Income]: async () =>
    (await import('~/screens/budget/workflow/income/BudgetWorkflowIdentifyIncome'))
      .BudgetWorkflowIdentifyIncome,
  [Route.Budget_Workflow_Search_Income]: async () =>
    (await import('~/screens/budget/workflow/income/BudgetWorkflowSearchIncome'))
      .BudgetWorkflowSearchIncome,
  [Route.Budget_Workflow_Estimate_Earnings]: async () =>
    (await import('~/screens/budget/workflow/income/BudgetWorkflowEstimateEarnings'))
      .BudgetWorkflowEstimateEarnings,
  [Route.Budget_WorkflowIncomeSelection]: async () =>
    (await import('~/screens/budget/workflow/amounts/BudgetWorkflowIncomeSelection'))
      .BudgetWorkflowIncomeSelection,
  // This route and the next import the same module and pick different exports. Whichever is called
  // first loads the code for both, and the second call reuses it.
  [Route.Budget_Workflow_Interstitial_Bills]: async () =>
    (await import('~/screens/budget/workflow/charges/billsIntroduction'))
      .BudgetWorkflowInterstitialBills,
  [Route.Budget_WorkflowBillsAndUtils]: async () =>
    (await import('~/screens/budget/workflow/charges/billsIntroduction'))
      .BudgetWorkflowBillsAndUtils,
  // The four identify routes draw on a single module, so they are fetched together when the first
  // of them is needed. Each must name its own export: the routes share the Step type, so picking a
  // neighbour's export could still compile and would open the wrong step.
  [Route.Budget_WorkflowIdentifyBills]: async () =>
    (await import('~/screens/budget/workflow/charges/identifySteps')).BudgetWorkflowIdentifyBills,
  [Route.Budget_WorkflowIdentifyUtils]: async () =>
    (await import('~/screens/budget/workflow/charges/identifySteps')).BudgetWorkflowIdentifyUtils,
  [Route.Budget_WorkflowIdentifySubscriptions]: async () =>
    (await import('~/screens/budget/workflow/charges/identifySteps'))
      .BudgetWorkflowIdentifySubscriptions,
  [Route.Budget_WorkflowIdentifyOther]: async () =>
    (await import('~/screens/budget/workflow/charges/identifySteps')).BudgetWorkflowIdentifyOther,
  [Route.Budget_WorkflowBillSummary]: async () =>
    (await import('~/screens/budget/workflow/charges/BudgetWorkflowSummary')).BudgetWorkflowSummary,
  // The route is named after bills, but the component is BudgetWorkflowBudgetSelection.
  [Route.Budget_WorkflowBillSelection]: async () =>
    (await import('~/screens/budget/workflow/amounts/BudgetWorkflowBudgetSelection'))
      .BudgetWorkflowBudgetSelection,
  [Route.Budget_Workflow_Interstitial_SpendingSavings]: async () =>
    (await import('~/screens/budget/workflow/split/BudgetWorkflowInterstitialSpendingSaving'))
      .BudgetWorkflowInterstitialSpendingSaving,
  [Route.Budget_Workflow_SpendingSavingSlider]: async () =>
    (await import('~/screens/budget/workflow/split/BudgetWorkflowSpendingSavingSlider'))
      .BudgetWorkflowSpendingSavingSlider,
  [Route.Budget_WorkflowBudgetConfirmation]: async () =>
    (await import('~/screens/budget/workflow/save/BudgetWorkflowConfirmation'))
      .BudgetWorkflowConfirmation,
  // The income and bill modals come from one module, each with its own component. Only the types
  // are shared through the alias above, so these two loaders must keep naming different exports.
  [Route.AppModal_BudgetWorkflowIncomeSelectionCustom]: async () =>
    (await import('~/screens/budget/workflow/custom/customAmountScreens'))
      .BudgetWorkflowIncomeSelectionCustomScreen,
  [Route.AppModal_BudgetWorkflowBillSelectionCustom]: async () =>
    (await import('~/screens/budget/workflow/custom/customAmountScreens'))
      .BudgetWorkflowBillSelectionCustomScreen,
  [Route.AppModal_Budget_Workflow_EditSavingsTargetModal]: async () =>
    (await import('~/screens/budget/workflow/split/EditSavingsTargetModal')).EditSavingsTargetModal,
  // Opens a navigator of its own for debugging, not a single step, and takes no params, so nothing
  // can be preset from the route.
  [Route.AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry]: async () =>
    (await import('../budget/BudgetWorkflowNavigatorForDebug')).BudgetWorkflowNavigatorForDebug,
  // Loads the navigator that holds the manual income flow, while the entries after it load the
  // individual screens.
  [Route.AppModal_ManualIncome]: async () =>
    (await import('../budget/ManualIncomeNavigator')).ManualIncomeNavigator,
  [Route.ManualIncome_AccountSelection]: async () =>
    (await import('~/screens/manualIncome/SelectAccountsScreen')).SelectAccountsScreen,
  [Route.ManualIncome_TransactionSelection]: async () =>
    (await import('~/screens/manualIncome/SelectTransactionsScreen')).SelectTransactionsScreen,
  [Route.ManualIncome_IncomeConfirmation]: async () =>
    (await import('~/screens/manualIncome/ConfirmIncomeScreen')).ConfirmIncomeScreen,
  [Route.AppModal_ManualIncomeCantLinkIncomeAccountScreen]: async () =>
    (await import('~/screens/manualIncome/CantLinkIncomeAccountScreen'))
      .CantLinkIncomeAccountScreen,
} satisfies ScreenLoaders;
