/*
 * Sets the flag for fetching transaction rules; it loads nothing itself.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setFetching = createBoundAction<boolean>('transactionRulesList/SET_FETCHING');
