/**
 * Derives the Select All state from two counts, and the button text from the first: "Choose 1
 * Account", or "Choose Accounts" for 0.
 */
interface Counts {
  accountIdsLength: number;
  accountsLength: number;
}

export function useSelectAll({ accountIdsLength, accountsLength }: Counts) {
  const noun = accountIdsLength === 1 ? 'Account' : 'Accounts';
  return {
    areAllSelected: accountIdsLength === accountsLength,
    buttonLabelText: accountIdsLength ? `Choose ${accountIdsLength} ${noun}` : `Choose ${noun}`,
  };
}
