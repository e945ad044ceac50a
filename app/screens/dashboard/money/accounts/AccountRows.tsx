import { AccountRow } from '~/components/accounts/row/AccountRow';
import { AutopilotAccountRow } from './AutopilotAccountRow';
import type { LinkedAccount, PlanAccount } from './formatAccountsCardData';

export const AccountRows = ({ accounts }: { accounts: readonly (LinkedAccount | PlanAccount)[] }) =>
  accounts.map((account, index) => {
    const hasBorder = index < accounts.length - 1;
    return 'savingsPlan' in account ? (
      <AutopilotAccountRow key={account.id} account={account} hasBorder={hasBorder} />
    ) : (
      <AccountRow key={account.id} account={account} hasBorder={hasBorder} />
    );
  });
