/*
 * Keeps the accounts whose fragment has a truthy `applicable`, treats a missing list as empty, and
 * memoizes the array so that the memos and callbacks that depend on it hold between renders.
 */
import { useMemo } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { UseTransactionListAccountsFragmentFragmentDoc } from './FilterTransactionsByAccount.generated';

type Account = FragmentType<typeof UseTransactionListAccountsFragmentFragmentDoc>;

/** Returns the accounts that can have transactions. */
export const useTransactionListAccounts = <Item extends Account>(
  accounts: readonly Item[] | undefined,
): Item[] =>
  useMemo(
    () =>
      (accounts ?? []).filter(
        (account) => getFragment(UseTransactionListAccountsFragmentFragmentDoc, account).applicable,
      ),
    [accounts],
  );
