/*
 * Replaces all loaded rules with the given list, which the reducer indexes by id.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { TransactionRuleEdge } from './transactionRuleListReducer';

export const setLoadedTransactionRules = createBoundAction<readonly TransactionRuleEdge[]>(
  'transactionRulesList/SET_LOADED_TRANSACTION_RULES',
);
