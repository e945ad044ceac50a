import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { MasterAccountSyncStatusDocument } from './Sync.generated';

const queryMasterAccountSyncStatus = () =>
  executeGraphQLQuery(MasterAccountSyncStatusDocument, {}, { requestPolicy: 'network-only' });

/**
 * Returns the ids of the bank connections that are still syncing, or null if their status is
 * unknown.
 */
export async function querySyncingIds(): Promise<string[] | null> {
  const answer = await queryMasterAccountSyncStatus().catch(() => null);
  if (!answer?.data?.viewer || answer.error) return null;
  return answer.data.viewer.masterAccounts.edges
    .filter(({ node }) => node.syncStatus === 'syncing')
    .map(({ node }) => node.id);
}
