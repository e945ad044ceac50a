/*
 * Opens one modal for four ways into the rule editor, which differ only in the parameters they
 * pass. Flat rules are first turned into the editor's rule state.
 */
import { deserializeRule } from '~/models/transactionRules/deserializeRule';
import type { FlatRule } from '~/models/transactionRules/FlatRule';
import type { RuleState } from '~/models/transactionRules/RuleState';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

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

/**
 * Created once for the module, so the functions stay the same between renders and are harmless as
 * hook dependencies.
 */
const NAVIGATION = {
  navigateToCreateTransactionRuleUnifiedFlow: () => open({}),
  navigateToCreateTransactionRuleForTransactionUnifiedFlow: ({ rule, ...others }: NewRuleOptions) =>
    open({ ...others, rule: deserializeRule(rule) }),
  // Here the callback comes from the rule itself, and the key is left out if there is none.
  navigateToUpdateTransactionRuleForTransactionUnifiedFlow: ({ rule }: { rule: FlatRule }) =>
    open({ rule: deserializeRule(rule), ...(rule.onSave && { onSave: rule.onSave }) }),
  // This rule is in the editor's form already, so it must not be deserialized again.
  navigateToExistingRuleFromDuplicateTransactionRuleModal: ({ rule }: { rule: RuleState }) =>
    open({ rule }),
};

/** Returns the functions that open the screens for creating and changing rules. */
export const useTransactionRulesUnifiedFlowNavigation = () => NAVIGATION;
