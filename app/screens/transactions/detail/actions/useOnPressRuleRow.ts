/*
 * Chooses between two modal flows by the number of rules in `transaction.transactionRules`. The
 * list of applied rules needs no request, whereas a new rule is first prepared from the
 * transaction and a count of matching transactions.
 */
import { getNumMatchingTransactions } from '~/components/transactionRules/getNumMatchingTransactions';
import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';
import { createMatchRulesFromTransaction } from '~/models/transactionRules/createMatchRulesFromTransaction';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';

interface Options {
  transaction: TransactionDetail_TransactionFragment;
  refetchTransaction: () => void;
}

/**
 * Returns a function that lists the rules that have changed a transaction. If there are none, it
 * starts a new rule.
 */
export function useOnPressRuleRow({ transaction, refetchTransaction }: Options) {
  const { navigateToCreateTransactionRuleForTransactionUnifiedFlow: createRule } =
    useTransactionRulesUnifiedFlowNavigation();

  return async (): Promise<void> => {
    const transactionRules = transaction.transactionRules.edges.map(({ node }) => node);
    if (transactionRules.length > 0) {
      await openModal(Route.AppModal_TransactionAppliedRules, { transactionRules });
      return;
    }
    const matchRules = createMatchRulesFromTransaction(transaction);
    // The count is part of the rule that the next flow receives, so it has to arrive first. If
    // this call rejects, the flow does not open and the caller gets the rejection.
    const numberMatchingTransactions = await getNumMatchingTransactions({ matchRules });
    // The new rule starts with an empty `operation`, and saving it triggers `refetchTransaction`.
    await createRule({
      rule: { numberMatchingTransactions, matchRules, operation: {} },
      onSave: refetchTransaction,
      transactionId: transaction.id,
    });
  };
}
