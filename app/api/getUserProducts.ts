import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { logger } from '~/utilities/logger/logger';
import { UserProductsDocument, type UserProductsQuery } from './UserProducts.generated';

type Viewer = NonNullable<UserProductsQuery['viewer']>;

export interface UserProducts {
  products: Viewer['products'];
  shouldEnterOnboarding: Viewer['shouldEnterVelmorMoneyOnboarding'];
}

/** The products of whoever is signing in. Never fails. */
export async function getUserProducts(): Promise<UserProducts | null> {
  try {
    // Before a sign-in the cache may know that there is no viewer, or still know the last one.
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
