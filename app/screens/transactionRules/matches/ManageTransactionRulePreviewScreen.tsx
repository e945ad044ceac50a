/*
 * Queries the transactions that the given rule matches and hands the outcome to `MatchList` for
 * display.
 */
import type { RuleState } from '~/models/transactionRules/RuleState';
import { MatchList } from './MatchList';
import { useTransactionsMatchingRule } from './useTransactionsMatchingRule';

export const ManageTransactionRulePreviewScreen = ({ rule }: { rule: RuleState }) => (
  <MatchList matches={useTransactionsMatchingRule(rule)} emptyText="No transactions found." />
);
