import { useResetAtom } from 'jotai/utils';
import { useMemo } from 'react';
import { deserializeRule } from '~/models/transactionRules/deserializeRule';
import type { FlatRule } from '~/models/transactionRules/FlatRule';
import type { RuleState } from '~/models/transactionRules/RuleState';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ruleStateAtom } from './useTransactionRulesState';

export interface TransactionRulesFlowParams {
  rule?: RuleState | undefined;
  transactionId?: string | undefined;
  onSave?: (() => void) | undefined;
}

interface NewRuleOptions {
  rule: FlatRule;
  transactionId: string;
  onSave?: (() => void) | undefined;
}

const open = (params: TransactionRulesFlowParams) =>
  openModal(Route.AppModal_TransactionRulesUnifiedFlow, params);

/** The ways into the screens that make and change rules. */
export function useTransactionRulesUnifiedFlowNavigation() {
  const reset = useResetAtom(ruleStateAtom);
  return useMemo(
    () => ({
      navigateToCreateTransactionRuleUnifiedFlow: () => {
        reset();
        return open({});
      },
      navigateToCreateTransactionRuleForTransactionUnifiedFlow: ({
        rule,
        ...others
      }: NewRuleOptions) => {
        reset();
        return open({ ...others, rule: deserializeRule(rule) });
      },
      navigateToUpdateTransactionRuleForTransactionUnifiedFlow: ({ rule }: { rule: FlatRule }) =>
        open({ rule: deserializeRule(rule), ...(rule.onSave && { onSave: rule.onSave }) }),
      navigateToExistingRuleFromDuplicateTransactionRuleModal: ({ rule }: { rule: RuleState }) =>
        open({ rule }),
    }),
    [reset],
  );
}
