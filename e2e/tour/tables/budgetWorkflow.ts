/*
 * Maps the budget set-up and the manual income flow to their visits. The set-up lists form a
 * chain, each adding the press that leaves one screen and the text that proves the next has
 * arrived, so a screen late in the flow replays the earlier ones. Some links of the chain open a
 * route directly to skip the screens between. Three users provide different data, and a visit must
 * pair its steps with a user who has what those steps press.
 */
import { fill, open, press, see, type Tour } from '../steps.ts';

/**
 * A user without a budget. The tour's default user already has one, so the app would open that
 * budget instead of the setup.
 */
const FAMILY = 'pulse@example.com';
/**
 * `isBudgetSetUp: false` asks for the set-up instead of the existing plan. It works only for a
 * user without a budget.
 */
const entry = [open('AppModal_Budget', { isBudgetSetUp: false }), see('Start My Budget')];
/**
 * Where the paths part: most go on to the amount, while `estimate` enters the earnings by hand.
 */
const income = [...entry, press('Start My Budget'), see(/^First, let’s confirm/)];
const incomeAmount = [...income, press('Continue'), see(/^How much do you expect/)];
/**
 * Jumps from the income amount to the bill amount. Pressing Continue instead would show the
 * interstitial about bills, which has a visit of its own.
 */
const billsAmount = [...incomeAmount, open('Budget_WorkflowBillSelection'), see('5% Buffer')];
/**
 * Stops at the interstitial between bills and spending, which is why the visit to that screen uses
 * this list as it is.
 */
const split = [...billsAmount, press('Continue'), see(/^You have/)];
/**
 * The end of the shared chain: two steps from each of its six lists, twelve in all. The
 * confirmation adds one more Continue, which finishes the set-up and so changes data.
 */
const slider = [...split, press('Continue'), see('Spending Budget')];

/**
 * For the visits that show the screens with nothing found, named `none`, and for entering earnings
 * by hand.
 */
const NEW = 'new@example.com';
/**
 * Ends without a wait, because the longer visit goes on by filling in the earnings field. There,
 * earnings of 0 lead to “All set!” without the slider for savings.
 */
const estimate = [...income, press('Set Earnings Manually')];

/**
 * Has the deposits from Brightwater that the income confirmation presses.
 */
const PAYDAY = 'payday@example.com';
const accounts = [open('AppModal_ManualIncome')];
/**
 * Picks the account, then waits for its transactions. The confirmation needs that list, since it
 * selects a deposit before it continues.
 */
const deposits = [
  ...accounts,
  press(/^Checking/),
  press('Continue'),
  see('Select your income transactions'),
];

export const tour: Tour = {
  Budget_WorkFlow_Entry: { user: FAMILY, steps: entry },
  Budget_Workflow_Identify_Income: [
    { user: FAMILY, steps: income },
    { name: 'none', user: NEW, steps: income },
  ],
  Budget_Workflow_Search_Income: { user: FAMILY, steps: [...income, press('Add Missing Income')] },
  Budget_Workflow_Estimate_Earnings: { user: NEW, steps: estimate },
  Budget_WorkflowIncomeSelection: { user: FAMILY, steps: incomeAmount },
  AppModal_BudgetWorkflowIncomeSelectionCustom: [
    { user: FAMILY, steps: [...incomeAmount, press('Select Custom option')] },
    {
      name: 'keys',
      user: FAMILY,
      steps: [...incomeAmount, press('Select Custom option'), press(/^Custom Amount/)],
    },
  ],
  Budget_Workflow_Interstitial_Bills: { user: FAMILY, steps: [...incomeAmount, press('Continue')] },
  Budget_WorkflowBillsAndUtils: {
    user: FAMILY,
    steps: [...entry, open('Budget_WorkflowBillsAndUtils')],
  },
  Budget_WorkflowIdentifyBills: [
    { user: FAMILY, steps: [...entry, open('Budget_WorkflowIdentifyBills')] },
    { name: 'none', user: NEW, steps: [...entry, open('Budget_WorkflowIdentifyBills')] },
  ],
  Budget_WorkflowIdentifyUtils: {
    user: FAMILY,
    steps: [...entry, open('Budget_WorkflowIdentifyUtils')],
  },
  Budget_WorkflowIdentifySubscriptions: {
    user: FAMILY,
    steps: [...entry, open('Budget_WorkflowIdentifySubscriptions')],
  },
  Budget_WorkflowIdentifyOther: {
    user: FAMILY,
    steps: [...entry, open('Budget_WorkflowIdentifyOther')],
  },
  Budget_WorkflowBillSummary: {
    user: FAMILY,
    steps: [...entry, open('Budget_WorkflowBillSummary')],
  },
  Budget_WorkflowBillSelection: { user: FAMILY, steps: billsAmount },
  AppModal_BudgetWorkflowBillSelectionCustom: {
    user: FAMILY,
    steps: [...billsAmount, press('Select Custom option')],
  },
  Budget_Workflow_Interstitial_SpendingSavings: { user: FAMILY, steps: split },
  Budget_Workflow_SpendingSavingSlider: [
    { user: FAMILY, steps: slider },
    {
      name: 'debug entry',
      steps: [
        open('AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry'),
        see(/^You have \$2,500 left/),
        press('Continue'),
      ],
    },
  ],
  AppModal_Budget_Workflow_EditSavingsTargetModal: {
    user: FAMILY,
    steps: [...slider, press(/^Spending budget:/)],
  },
  Budget_WorkflowBudgetConfirmation: [
    {
      user: FAMILY,
      steps: [...slider, press('Continue'), see('Your budget is all set!')],
      changesData: true,
    },
    {
      name: 'without savings',
      user: NEW,
      steps: [
        ...estimate,
        fill('Total Monthly Earnings', '0'),
        press('Continue'),
        see(/^Great! Next/),
        open('Budget_WorkflowBillSelection'),
        see('5% Buffer'),
        press('Continue'),
        see('All set!'),
      ],
      changesData: true,
    },
  ],
  AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry: { hosts: 'the last steps of the set-up' },
  AppModal_ManualIncome: { hosts: 'the steps that name deposits as income' },
  ManualIncome_AccountSelection: { steps: accounts },
  ManualIncome_TransactionSelection: { user: PAYDAY, steps: deposits },
  ManualIncome_IncomeConfirmation: {
    user: PAYDAY,
    steps: [
      ...deposits,
      press(/^Brightwater/),
      press(/^Continue with/),
      see('Confirm your income'),
    ],
  },
  AppModal_ManualIncomeCantLinkIncomeAccountScreen: {},
};
