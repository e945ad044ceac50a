/*
 * Reads the type of each account through its GraphQL fragment and copies it onto the account as
 * `customType`, so that `getAccountSections` can group by a plain property.
 */
import { useMemo } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { SelectionSection } from '../SelectionList';
import { AccountFilterUseSectionsFragmentFragmentDoc } from './FilterTransactionsByAccount.generated';
import { getAccountSections } from './getAccountSections';

type Account = FragmentType<typeof AccountFilterUseSectionsFragmentFragmentDoc> & { id: string };

interface Options<Item> {
  fetching: boolean;
  accounts: readonly Item[];
}

export const useSections = <Item extends Account>({
  fetching,
  accounts,
}: Options<Item>): SelectionSection<Item>[] =>
  useMemo(() => {
    const typed = accounts.map((account) => ({
      ...account,
      customType: getFragment(AccountFilterUseSectionsFragmentFragmentDoc, account).customType,
    }));
    // With no accounts the result still holds the Select All section, which is what the hook
    // returns while fetching.
    return getAccountSections<Item & { customType: string }>(fetching ? [] : typed);
  }, [fetching, accounts]);
