/*
 * Renders a list of accounts, choosing the kind of row for each and leaving out the border below
 * the last one.
 */
import { AccountRow } from '~/components/accounts/row/AccountRow';
import { AutopilotAccountRow } from './AutopilotAccountRow';
import type { ListedAccount, ListedSavingsAccount } from './formatAccountsCardData';

export const AccountRows = ({
  accounts,
}: {
  accounts: readonly (ListedAccount | ListedSavingsAccount)[];
}) =>
  accounts.map((account, index) => {
    const hasBorder = index < accounts.length - 1;
    // Tests whether the key exists, not its value: an account whose `savingsPlan` is null still
    // gets the autopilot row.
    return 'savingsPlan' in account ? (
      <AutopilotAccountRow key={account.id} account={account} hasBorder={hasBorder} />
    ) : (
      <AccountRow key={account.id} account={account} hasBorder={hasBorder} />
    );
  });
