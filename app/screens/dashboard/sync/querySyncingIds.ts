import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { MasterAccountSyncStatusDocument } from './Sync.generated';

const queryMasterAccountSyncStatus = () =>
  executeGraphQLQuery(MasterAccountSyncStatusDocument, {}, { requestPolicy: 'network-only' });

/** The connections that are still syncing; null when that can't be found out. */
export async function querySyncingIds(): Promise<string[] | null> {
  const answer = await queryMasterAccountSyncStatus().catch(() => null);
  if (!answer?.data?.viewer || answer.error) return null;
  return answer.data.viewer.masterAccounts.edges
    .filter(({ node }) => node.syncStatus === 'syncing')
    .map(({ node }) => node.id);
}
