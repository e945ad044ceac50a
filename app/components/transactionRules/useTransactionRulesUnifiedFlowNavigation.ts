import type { FlatRule } from '~/models/transactionRules/FlatRule';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface NewRuleOptions {
  rule: FlatRule;
  transactionId: string;
  onSave?: (() => void) | undefined;
}

const ROUTE = Route.AppModal_TransactionRulesUnifiedFlow;

const navigation = {
  navigateToCreateTransactionRuleForTransactionUnifiedFlow: (options: NewRuleOptions) =>
    openModal(ROUTE, options),
  navigateToUpdateTransactionRuleForTransactionUnifiedFlow: ({ rule }: { rule: FlatRule }) =>
    openModal(ROUTE, { rule }),
};

/** The ways into the screens that make and change rules. */
export const useTransactionRulesUnifiedFlowNavigation = () => navigation;
