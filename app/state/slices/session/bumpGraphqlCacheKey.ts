/*
 * Dispatches `BUMP_GRAPHQL_CACHE_KEY` to the store without any further logic.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { BUMP_GRAPHQL_CACHE_KEY } from './sessionActionTypes';

export const bumpGraphqlCacheKey = createBoundAction(BUMP_GRAPHQL_CACHE_KEY);
