import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { logger } from '~/utilities/logger/logger';
import { UserProductsDocument, type UserProductsQuery } from './UserProducts.generated';

type Viewer = NonNullable<UserProductsQuery['viewer']>;

export interface UserProducts {
  products: Viewer['products'];
  shouldEnterOnboarding: Viewer['shouldEnterVelmorMoneyOnboarding'];
}

/**
 * Returns the status of the user's Velmor products, and whether the user should see the onboarding.
 * Returns null if the request fails.
 */
export async function getUserProducts(): Promise<UserProducts | null> {
  try {
    // Skips the cache, which may still contain the signed-out state or the previous user.
    const { data, error } = await executeGraphQLQuery(
      UserProductsDocument,
      {},
      { requestPolicy: 'network-only' },
    );
    if (error) throw error;
    if (!data?.viewer) return null;
    const { products, shouldEnterVelmorMoneyOnboarding } = data.viewer;
    return { products, shouldEnterOnboarding: shouldEnterVelmorMoneyOnboarding };
  } catch (error) {
    logger.error('Error getting userProducts', { error });
    return null;
  }
}
