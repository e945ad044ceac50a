import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import type { MasterAccountMessaging } from '~/models/accounts/getMasterAccountMessaging';

/**
 * Returns the purpose for which the user links a bank. A necessary repair or migration takes
 * precedence over the purpose that the caller requests.
 */
export function getLinkPurpose(
  action: MasterAccountMessaging['action'],
  requested?: InstitutionConnectPurpose,
): InstitutionConnectPurpose {
  if (action === 'migration-link') return 'institution_migration';
  if (action !== 're-link') return requested ?? 'update_accounts';
  return requested === 'update_accounts' ? 'reconnect_update_accounts' : 'reconnect';
}
