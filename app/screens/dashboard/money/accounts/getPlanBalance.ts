import type { AutopilotAccountRow_AccountFragment as Account } from './AccountsCard.generated';

/**
 * Returns the balance for the account's row and for the total of its group. A high-yield account
 * leaves out deposits that have not arrived yet, but a savings goal includes them.
 */
export const getPlanBalance = (account: Account): number | null =>
  account.savingsPlan?.type === 'high_yield' ? account.available_balance : account.displayedBalance;
