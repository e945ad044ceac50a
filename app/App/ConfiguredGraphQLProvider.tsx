/*
 * Gives the app the GraphQL client for the current session. A new session id, a new cache key or a
 * switch of the scrambled demo mode renders it again and asks `getSessionClient` for the matching
 * client.
 */
import type { ReactNode } from 'react';
import { getSessionClient } from '~/graphql/getSessionClient';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';
import { useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { useRedux } from '~/state/store/useRedux';

export function ConfiguredGraphQLProvider({ children }: { children: ReactNode }) {
  const sessionId = useRedux(({ session }) => session.sessionId);
  const graphQLCacheKey = useRedux(({ session }) => session.graphQLCacheKey);
  const client = getSessionClient({ sessionId, graphQLCacheKey }, useIsScrambled());
  return <GraphQLProvider client={client}>{children}</GraphQLProvider>;
}
