import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { NetWorthSummaryDocument } from '../summary/NetWorthSummary.generated';
import { TabActivationDocument } from './NetWorthTab.generated';

async function request(): Promise<void> {
  const { data } = await executeGraphQLQuery(TabActivationDocument);
  if (!data?.viewer?.attributes.growActivated) return;
  const { useEquity } = useNetWorthTabStore.getState();
  void executeGraphQLQuery(NetWorthSummaryDocument, { sixMonthsAgo: getSixMonthsAgo(), useEquity });
}

/**
 * Preloads the data that the net worth tab shows first. When the tab opens, it uses the cached
 * result or waits for the same request.
 */
export const requestNetWorth = (): void => void request();
