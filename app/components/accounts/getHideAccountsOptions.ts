/*
 * Builds the two answers to the question whether accounts should be hidden. They differ only in
 * their label and in the flag that goes to `dismissLinkError`.
 */
import { dismissLinkError } from './dismissLinkError';
import type { DismissOption } from './DismissOption';

/**
 * Null gives "all accounts" and 1 gives "1 account". Other numbers, including 0, take the plural,
 * as in "2 accounts".
 */
const countAccounts = (count: number | null): string =>
  count === null ? 'all accounts' : `${count} ${count === 1 ? 'account' : 'accounts'}`;

/**
 * Returns the choices for accounts that the bank no longer updates: keep them visible, or hide
 * them.
 */
export function getHideAccountsOptions(
  masterAccountId: string,
  numberOfAccounts: number | null,
): DismissOption[] {
  const accounts = countAccounts(numberOfAccounts);
  const createOption = (key: string, label: string, disableAccounts: boolean): DismissOption => ({
    key,
    label,
    onPress: ({ onRequestClose }) => {
      // Nothing waits for the request here, so `onRequestClose` runs at once.
      dismissLinkError(masterAccountId, disableAccounts);
      onRequestClose();
    },
  });
  return [
    createOption('keepUnsupportedAccountsEnabled', `No, keep ${accounts} visible`, false),
    createOption('disableUnsupportedAccounts', `Yes, hide ${accounts}`, true),
  ];
}
