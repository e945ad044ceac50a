/*
 * Maps the steps of the transaction rule flow to the presses that reach them. New rules begin at
 * `start`, and their filter screens continue from `criteria`; the preview and the plain
 * confirmation begin at `stored`, an existing rule. The entry 'changes' builds a rule from
 * nothing, with one filter and two updates, before it confirms.
 */
import { fill, open, press, see, type Tour } from '../steps.ts';

const start = open('AppModal_TransactionRulesUnifiedFlow');
/**
 * Each filter entry adds one press to this path, whereas the update entries press their row
 * straight from `start`.
 */
const criteria = [start, press('If the transaction...')];
/**
 * Finds the rule by 'soccer' in any letter case, so the rules list must hold one with that word.
 */
const stored = [
  open('HomeStack_SettingsCategoriesAndTransactionRules', { mode: 'rules' }),
  press(/soccer/i),
];

/**
 * In 'changes', each choice is closed with 'Done' or 'Save' before the next row is pressed. The
 * filter by name looks for 'Preview (' with the parenthesis escaped, so a plain 'Preview' does not
 * count.
 */
export const tour: Tour = {
  AppModal_TransactionRulesUnifiedFlow: { hosts: 'the steps of a rule' },
  TransactionRuleUnifiedFlow_Create: [{ steps: [start] }, { name: 'stored', steps: stored }],
  TransactionRuleUnifiedFlow_Preview: { steps: [...stored, press('Preview')] },
  TransactionRuleUnifiedFlow_Confirm: [
    { steps: [...stored, press('Continue')] },
    {
      name: 'changes',
      steps: [
        ...criteria,
        press('Name'),
        fill('transaction name', 'target'),
        press('Done'),
        press('Change Category'),
        press('Pets'),
        press('Done'),
        press('Rename Transactions'),
        fill('Transaction Name', 'Corner Shop'),
        press('Save'),
        press('Continue'),
      ],
    },
  ],
  TransactionRuleUnifiedFlow_Filters_ByName: {
    steps: [...criteria, press('Name'), fill('transaction name', 'target'), see(/Preview \(/)],
  },
  TransactionRuleUnifiedFlow_Filters_ByAmount: { steps: [...criteria, press('Amount')] },
  TransactionRuleUnifiedFlow_Filters_ByAccount: { steps: [...criteria, press('Account')] },
  TransactionRuleUnifiedFlow_Filters_ByDate: { steps: [...criteria, press('Date')] },
  TransactionRuleUnifiedFlow_Updates_AssignToBill: { steps: [start, press('Assign to Bill')] },
  TransactionRuleUnifiedFlow_Updates_ChangeCategory: { steps: [start, press('Change Category')] },
  TransactionRuleUnifiedFlow_Updates_Ignore: { steps: [start, press('Ignore Transactions')] },
  TransactionRuleUnifiedFlow_Updates_Rename: { steps: [start, press('Rename Transactions')] },
  TransactionRuleUnifiedFlow_Updates_ApplyTags: { steps: [start, press('Apply Tags')] },
};
