/*
 * Loads a savings plan by its node id, straight from the server and not from the cache.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { logger } from '~/utilities/logger/logger';
import { SavingsPlanDocument, type SavingsPlanQuery } from './SavingsPlan.generated';

type SavingsPlan = Extract<SavingsPlanQuery['node'], { __typename: 'SavingsPlan' }>;

/** Returns null if the plan does not exist or the request fails. */
export async function fetchSavingsPlan(savingsPlanNodeId: string): Promise<SavingsPlan | null> {
  try {
    const { data } = await executeGraphQLQuery(
      SavingsPlanDocument,
      { savingsPlanNodeId },
      { requestPolicy: 'network-only' },
    );
    // The id can belong to a node of another type, which counts as no plan. This case isn't
    // logged, unlike a thrown error.
    return data?.node?.__typename === 'SavingsPlan' ? data.node : null;
  } catch (error) {
    logger.error('Error fetching SavingsPlan', { error });
    return null;
  }
}
