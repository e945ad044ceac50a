import type { CombinedError, TypedDocumentNode } from '@urql/core';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { logger } from '~/utilities/logger/logger';
import { handleVelmorCreditGraphqlError } from './VelmorCreditGraphqlError';

/**
 * Loads credit data of the signed-in user, or returns null if nobody is signed in. Never uses the
 * cache, because the URLs in the response expire.
 */
export async function fetchCreditViewer<Viewer>(
  query: TypedDocumentNode<{ viewer: Viewer | null }, Record<string, never>>,
  failure: string,
): Promise<Viewer | null> {
  try {
    const { data, error } = await executeGraphQLQuery(query, {}, { requestPolicy: 'network-only' });
    if (error) handleVelmorCreditGraphqlError(error);
    return data?.viewer ?? null;
  } catch (error) {
    if (isUnauthenticatedError(error as CombinedError)) return null;
    logger.error(failure, { error });
    throw error;
  }
}
