import type { ReactNode } from 'react';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { useIsScrambled } from '~/navigation/helpers/scrambledDemoMode';
import { useRedux } from '~/state/store/useRedux';

/** A new session or demo flag brings a new client with an empty cache. */
export function ConfiguredGraphQLProvider({ children }: { children: ReactNode }) {
  const sessionId = useRedux(({ session }) => session.sessionId ?? '');
  const cacheKey = useRedux(({ session }) => session.graphQLCacheKey);
  const client = createClientForSessionCacheKey(
    `${sessionId}${cacheKey}`,
    useIsScrambled(),
    sessionId,
  );
  return <GraphQLProvider client={client}>{children}</GraphQLProvider>;
}
