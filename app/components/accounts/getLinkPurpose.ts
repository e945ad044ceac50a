import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import type { MasterAccountMessaging } from '~/models/accounts/getMasterAccountMessaging';

/** What a connection needs comes before what the caller wants of it. */
export function getLinkPurpose(
  action: MasterAccountMessaging['action'],
  requested?: InstitutionConnectPurpose,
): InstitutionConnectPurpose {
  if (action === 'migration-link') return 'institution_migration';
  if (action !== 're-link') return requested ?? 'update_accounts';
  return requested === 'update_accounts' ? 'reconnect_update_accounts' : 'reconnect';
}
