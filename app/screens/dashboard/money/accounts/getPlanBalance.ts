import type { AutopilotAccountRow_AccountFragment as Account } from './AccountsCard.generated';

/** In a row and in its group's total: a goal counts from the deposit on, the other savings from its arrival. */
export const getPlanBalance = (account: Account): number | null =>
  account.savingsPlan?.type === 'high_yield' ? account.available_balance : account.displayedBalance;
