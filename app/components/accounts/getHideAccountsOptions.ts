import { dismissLinkError } from './dismissLinkError';
import type { DismissOption } from './DismissOption';

const countAccounts = (count: number | null): string =>
  count === null ? 'all accounts' : `${count} ${count === 1 ? 'account' : 'accounts'}`;

/** Accounts that no bank updates any more can stay in sight or go. */
export function getHideAccountsOptions(
  masterAccountId: string,
  numberOfAccounts: number | null,
): DismissOption[] {
  const accounts = countAccounts(numberOfAccounts);
  const createOption = (key: string, label: string, disableAccounts: boolean): DismissOption => ({
    key,
    label,
    onPress: ({ onRequestClose }) => {
      dismissLinkError(masterAccountId, disableAccounts);
      onRequestClose();
    },
  });
  return [
    createOption('keepUnsupportedAccountsEnabled', `No, keep ${accounts} visible`, false),
    createOption('disableUnsupportedAccounts', `Yes, hide ${accounts}`, true),
  ];
}
