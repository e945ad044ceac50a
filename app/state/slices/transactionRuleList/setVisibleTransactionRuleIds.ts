/*
 * Replaces the visible ids, either with a list or with the value 'ALL'.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { TransactionRuleListState } from './transactionRuleListReducer';

export const setVisibleTransactionRuleIds = createBoundAction<
  TransactionRuleListState['visibleTransactionRuleIds']
>('transactionRulesList/SET_VISIBLE_TRANSACTION_RULE_IDS');
