import type { AutopilotAccountRow_AccountFragment as Account } from './AccountsCard.generated';

/**
 * Returns the balance for the account's row and for the total of its group. In a high-yield
 * account, deposits count only once they have arrived.
 */
export const getPlanBalance = (account: Account): number | null =>
  account.savingsPlan?.type === 'high_yield' ? account.available_balance : account.displayedBalance;
