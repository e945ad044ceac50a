import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';

/** For a press: the flow opens blank, whatever the press hands over. */
export function useCreateNewTransactionRule() {
  const { navigateToCreateTransactionRuleUnifiedFlow } = useTransactionRulesUnifiedFlowNavigation();
  return {
    createNewTransactionRule: (): void => void navigateToCreateTransactionRuleUnifiedFlow(),
  };
}
