import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';

/**
 * Returns a press handler that opens an empty rule. The handler ignores its arguments, because the
 * flow would treat the press event as a rule.
 */
export function useCreateNewTransactionRule() {
  const { navigateToCreateTransactionRuleUnifiedFlow } = useTransactionRulesUnifiedFlowNavigation();
  return {
    createNewTransactionRule: (): void => void navigateToCreateTransactionRuleUnifiedFlow(),
  };
}
