import type { MasterAccount } from './MasterAccount';

export interface MasterAccountMessaging {
  /** The title of the message about the connection. */
  label: string;
  /**
   * Missing once the user has dismissed it. The button that fixes the connection (`action`) stays.
   */
  message?: string;
  action?: 're-link' | 'migration-link';
  severity: 'danger' | 'warning' | 'info';
  messageDismissible: boolean;
}

type Rule = (bank: string, accounts: string) => Omit<MasterAccountMessaging, 'messageDismissible'>;

const disconnected: Rule = (bank, accounts) => ({
  label: `${bank} is disconnected`,
  message: `We can’t update your ${accounts} at ${bank}. Log in to your bank again to reconnect.`,
  action: 're-link',
  severity: 'danger',
});

const moved: Rule = (bank, accounts) => ({
  label: `${bank} has a new connection`,
  message: `${bank} has changed how it connects. Link it again to keep your ${accounts} up to date.`,
  action: 'migration-link',
  severity: 'warning',
});

const unsupported: Rule = (bank, accounts) => ({
  label: `${bank} is no longer supported`,
  message: `We can no longer update your ${accounts} at ${bank}. You’ll keep your past transactions.`,
  severity: 'info',
});

const RULES: Record<string, Rule> = {
  error: disconnected,
  disconnected,
  adminUpdatePermissions: (bank, accounts) => ({
    ...disconnected(bank, accounts),
    label: `${bank} needs your permission`,
    message: `${bank} needs you to renew your permission before we can update your ${accounts}.`,
  }),
  migrated: moved,
  unsupported,
};

/**
 * Returns the message about a bank connection that needs the user’s attention. Returns null if the
 * connection works.
 */
export function getMasterAccountMessaging(
  { status, institution, newInstitution, error_dismissed_at: dismissedAt }: MasterAccount,
  numberOfAccounts?: number | null,
): MasterAccountMessaging | null {
  // Calls a deprecated bank unsupported if there is no replacement (`newInstitution`) that the user
  // could link instead.
  const deprecated = newInstitution ? moved : unsupported;
  const rule = status === 'deprecated' ? deprecated : RULES[status];
  if (!rule) return null;
  const { message, ...messaging } = rule(
    institution.name,
    numberOfAccounts === 1 ? 'account' : 'accounts',
  );
  return dismissedAt
    ? { ...messaging, messageDismissible: false }
    : { ...messaging, message: message!, messageDismissible: true };
}
