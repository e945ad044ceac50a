import type { CombinedError, TypedDocumentNode } from '@urql/core';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { logger } from '~/utilities/logger/logger';
import { handleVelmorCreditGraphqlError } from './VelmorCreditGraphqlError';

/**
 * Always asks the service, because the URLs in the response expire. Returns null if the user is
 * signed out.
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
