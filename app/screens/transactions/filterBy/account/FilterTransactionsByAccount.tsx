/*
 * Lets the user choose the accounts to filter by. The query result passes through
 * `useTransactionListAccounts`, which drops some accounts, and then through `useSections`, which
 * groups the rest for the list. The selection is local state shared by the rows, the Select All
 * handler and the button text, so the caller learns nothing of it until the footer button is
 * pressed.
 */
import { useCallback, useState } from 'react';
import { ScreenLoader, SectionHeader } from '~/component-library';
import { equalByValue } from '~/utilities/values/equalByValue';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { ChooseButtonFooter } from '../ChooseButtonFooter';
import type { FilterScreenProps } from '../FilterScreenProps';
import { SelectionList } from '../SelectionList';
import { useHeaderTitle } from '../useHeaderTitle';
import { AccountRow } from './AccountRow';
import {
  TransactionsListAccountsDocument,
  type TransactionsListAccountsQuery,
} from './FilterTransactionsByAccount.generated';
import { useSections } from './useSections';
import { useSelectAll } from './useSelectAll';
import { useTransactionListAccounts } from './useTransactionListAccounts';

interface Params {
  /**
   * Serves both as the initial selection and as the value that the button compares against.
   */
  accountIds: readonly string[];
  updateAccountIds: (ids: readonly string[]) => void;
}

type Account = NonNullable<
  NonNullable<TransactionsListAccountsQuery['viewer']>['allAccounts']
>['edges'][number]['node'];

const renderHeader = (title: string) => <SectionHeader label={title} />;

export function FilterTransactionsByAccount({
  route: { params },
  navigation,
}: FilterScreenProps<Params>) {
  const closeModal = useCloseModal();
  useHeaderTitle(navigation, 'Financial Accounts');
  const [{ data, fetching }] = useQuery({
    query: TransactionsListAccountsDocument,
    isEssential: true,
  });
  const all = useMemoizedNodesFromConnection<Account>(data?.viewer?.allAccounts);
  const accounts = useTransactionListAccounts(all);
  const sections = useSections({ fetching, accounts });
  const [accountIds, setAccountIds] = useState(params.accountIds);
  // Counts the filtered accounts rather than `all`, since `selectAll` adds only these.
  const { areAllSelected, buttonLabelText } = useSelectAll({
    accountIdsLength: accountIds.length,
    accountsLength: accounts.length,
  });

  const selectAll = useCallback(
    () => setAccountIds(areAllSelected ? [] : accounts.map(({ id }) => id)),
    [areAllSelected, accounts],
  );
  // Depends on `accountIds`, so each change of the selection creates a new function that knows the
  // new checkmarks. `AccountRow` is memoized, so rows whose props stay the same need not render
  // again.
  const renderRow = useCallback(
    (account: Account, hasBorder: boolean) => (
      <AccountRow
        account={account}
        setAccountIds={setAccountIds}
        hasBorder={hasBorder}
        isSelected={accountIds.includes(account.id)}
      />
    ),
    [accountIds],
  );

  // Comes after the hooks because React needs the same hooks in the same order on every render.
  if (fetching) return <ScreenLoader loading />;
  return (
    <SelectionList
      sections={sections}
      count={accounts.length}
      areAllSelected={areAllSelected}
      onSelectAll={selectAll}
      renderHeader={renderHeader}
      renderRow={renderRow}
    >
      <ChooseButtonFooter
        buttonLabelText={buttonLabelText}
        isDisabled={equalByValue(accountIds, params.accountIds)}
        pb={6}
        handleClose={() => {
          params.updateAccountIds(accountIds);
          void closeModal();
        }}
      />
    </SelectionList>
  );
}
