/**
 * Labels an account by its name and number. A null or empty name becomes `account` before a number
 * and `your` without one.
 */
interface Label {
  accountName?: string | null | undefined;
  accountNumber?: string | null | undefined;
}

/** For example, `Checking ···1234`. */
export function formatShortAccountLabel({ accountName, accountNumber }: Label): string {
  if (accountNumber) return `${accountName || 'account'} ···${accountNumber}`;
  return `${accountName || 'your'} account`;
}
