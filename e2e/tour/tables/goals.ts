/*
 * Maps the goals tab, a goal's details and the screens for moving money to the steps that reach
 * them. Small functions take the name of a goal and extend one another, from the tab to the goal,
 * its options, and then its edit form or its deletion, so one path serves goals in different
 * states. The prompts to deposit need the id of a transaction, so their steps are worked out when
 * the visit runs. Visits that complete a deletion, a withdrawal or a deposit are marked with
 * `changesData`.
 */
import type { ServiceAccess } from '../Stop.ts';
import { fill, link, nothing, open, press, see, type Tour } from '../steps.ts';

const tab = open('Home_Goals');
/**
 * Matches a label that starts with the full name and a comma, so `New Car` would not match `New
 * Car Fund, `. The name becomes part of the pattern unescaped, so it must not contain characters
 * with a special meaning there, such as brackets.
 */
const goal = (name: string) => [tab, press(new RegExp(`^${name}, `))];
const options = (name: string) => [...goal(name), press('Goal options')];
const edit = (name: string) => [...options(name), press('Edit Goal')];
/**
 * Waits for `Cancel`, which shows that the confirmation is open. `survey` then presses a button
 * with the same label as the one pressed here, and must not hit the first one again.
 */
const deletion = (name: string) => [...options(name), press('Delete Goal'), see('Cancel')];
/**
 * Stops at the question about the reason. Choosing a reason is what closes the goal, so only
 * visits that go on to do so change data.
 */
const survey = (name: string) => [
  ...deletion(name),
  press('Delete Goal'),
  see('Tell us why you want to delete your goal'),
];
const withdrawal = [...goal('Trip to Lisbon'), press('Withdraw')];
/**
 * Makes a real withdrawal of 40, and waits for the message about its arrival before the visit
 * looks at the screen.
 */
const withdrawn = [
  ...withdrawal,
  fill('Amount', '40'),
  press('Transfer'),
  see(/^Your money should arrive/),
];
const transferModal = open('AppModal_FinancialGoalsMakeTransfer', {
  type: 'withdraw',
  accountId: 'account_savings_sam_lisbon',
});
/**
 * Waits for the modal, because the confirmation and survey screens are then opened directly inside
 * it, without any transfer.
 */
const inTransfer = [transferModal, see('Transfer')];

/**
 * Takes the path and the search first and returns a function that fits `steps`. With
 * 'prompt-paycheck-deposited' and 'payroll', the link becomes
 * `/link/financial-goals/prompt-paycheck-deposited/` followed by the id of the transaction found.
 */
const prompt =
  (path: string, query: string) =>
  async ({ ask }: ServiceAccess) => {
    // Looks the id up instead of fixing it here. At least one transaction must match, because
    // reading `edges[0].node` of an empty result throws and ends the visit. The search text stands
    // inside double quotes, so it must not contain any.
    const { viewer } = await ask(
      `{ viewer { transactions(first: 1, query: "${query}") { edges { node { id } } } } }`,
    );
    return [link(`/link/financial-goals/${path}/${viewer.transactions.edges[0].node.id}`)];
  };
const paycheck = prompt('prompt-paycheck-deposited', 'payroll');

export const tour: Tour = {
  Home_Goals: [
    {},
    { name: 'end', steps: [tab, see('Income and expenses')] },
    { name: 'with a savings account', user: 'saver@example.com' },
    { name: 'no goal', user: 'banks@example.com' },
  ],
  HomeStack_FinancialGoalsOverviewScreen: {},
  AppModal_FinancialGoalsEditFinancialInfo: {},
  AppModal_FinancialGoalsDeleteGoalSheet: { steps: [tab, press('Delete New Car')] },

  AppModal_FinancialGoalDetails: { hosts: 'a goal, its edit form and its closure' },
  FinancialGoalsDetails_Goal: [
    { steps: goal('Emergency Fund') },
    { name: 'chart', steps: [...goal('Emergency Fund'), see('View All')] },
    { name: 'settings', steps: [...goal('Emergency Fund'), see('Monthly Savings')] },
    { name: 'paused', steps: goal('Trip to Lisbon') },
    { name: 'open', steps: goal('A Little Extra') },
    { name: 'achieved', steps: goal('New Laptop') },
  ],
  AppModal_FinancialGoalsOptions: { steps: options('Emergency Fund') },
  AppModal_FinancialGoalsMilestoneDetailsSheet: {
    steps: [...goal('Emergency Fund'), press(/^Goal Achieved/)],
  },
  AppModal_FinancialGoalBonusesEarnedSheet: {
    steps: [...goal('Emergency Fund'), press(/^Bonuses earned/)],
  },
  FinancialGoalsDetails_Edit: [
    { steps: edit('Trip to Lisbon') },
    { name: 'open', steps: edit('A Little Extra') },
    { name: 'version 1', variants: { 'open-goals-edit': 'off' }, steps: edit('Emergency Fund') },
  ],
  AppModal_FinancialGoalsDeleteAreYouSure: { steps: deletion('Trip to Lisbon') },
  FinancialGoalsDetails_DeleteSurvey: { steps: survey('Trip to Lisbon') },
  AppModal_FinancialGoalsDeleteGoalSurveyOtherSheet: {
    steps: [...survey('Trip to Lisbon'), press('Other')],
  },
  FinancialGoalsDetails_DeleteConfirmation: [
    { steps: [...survey('Trip to Lisbon'), press('Savings goal reached')], changesData: true },
    {
      name: 'pending',
      steps: [...survey('Emergency Fund'), press('Savings goal reached')],
      changesData: true,
    },
  ],
  AppModal_FinancialGoalsGoalClosureInProgress: {
    steps: [
      ...survey('Emergency Fund'),
      press('Savings goal reached'),
      press('Done'),
      press('Goal closure in progress'),
    ],
    changesData: true,
    isAlone: true,
  },

  AppModal_FinancialGoalsMakeTransfer: { hosts: 'the deposit and the withdrawal' },
  FinancialGoals_TransferMoney: { steps: [...goal('Emergency Fund'), press('Deposit')] },
  FinancialGoals_Withdrawal: [
    { steps: withdrawal },
    {
      name: 'typed by hand',
      variants: { 'financial-goals-withdrawal-balance-improvements': 'off' },
      steps: withdrawal,
    },
    { name: 'pending deposit', steps: [...goal('Emergency Fund'), press('Withdraw')] },
  ],
  FinancialGoals_WithdrawConfirmation: {
    steps: [
      ...inTransfer,
      open('FinancialGoals_WithdrawConfirmation', { transactionId: '1', goalIsPaused: false }),
    ],
  },
  FinancialGoals_WithdrawConfirmationV2: { steps: withdrawn, changesData: true },
  FinancialGoals_WithdrawalSurvey: {
    steps: [...inTransfer, open('FinancialGoals_WithdrawalSurvey', { contextId: '1' })],
  },
  FinancialGoals_WithdrawalSurveyConfirmation: {
    steps: [
      ...inTransfer,
      open('FinancialGoals_WithdrawalSurveyConfirmation', {
        title: 'Thanks for your feedback',
        subtitle: 'It helps us improve.',
      }),
    ],
  },
  AppModal_FinancialGoalsPendingWithdrawalAvailability: {
    params: { pendingAvailabilityDate: '2027-01-05' },
  },
  AppModal_FinancialGoalsPromptDepositBasedOnTransaction: [
    { steps: paycheck },
    { name: 'tax refund', steps: prompt('prompt-deposit-based-on-transaction', 'tax') },
    {
      name: 'deposited',
      // `paycheck` is a function that returns a promise, so it has to be called with the same
      // access and awaited before its steps can be spread.
      steps: async (backstage) => [
        ...(await paycheck(backstage)),
        press(/^Deposit \$/),
        see('Continue'),
      ],
      changesData: true,
    },
  ],

  AppModal_FinancialGoalsMoneySelector: {
    params: { headerTitle: 'Monthly Income', initialCents: 420_000, onContinue: nothing },
  },
  AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator: {
    params: { flow: 'edit', totalCentsToSave: 500_000, onContinue: nothing },
  },
  AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator: {
    params: { flow: 'edit', totalCentsToSave: 500_000, onContinue: nothing },
  },
  AppModal_Goals: [{ params: { name: 'lower' } }, { name: 'savings', params: { name: 'savings' } }],
};
