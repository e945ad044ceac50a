/*
 * Wraps the navigation to the rule creation flow in a function without arguments or result, ready
 * for use as a press handler.
 */
import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';

export function useCreateNewTransactionRule() {
  const { navigateToCreateTransactionRuleUnifiedFlow } = useTransactionRulesUnifiedFlowNavigation();
  return {
    createNewTransactionRule: (): void => void navigateToCreateTransactionRuleUnifiedFlow(),
  };
}
