import type { ReactNode } from 'react';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { useIsScrambled } from '~/navigation/helpers/scrambledDemoMode';
import { useRedux } from '~/state/store/useRedux';

/** A new session or demo flag brings a new client with an empty cache. */
export function ConfiguredGraphQLProvider({ children }: { children: ReactNode }) {
  const key = useRedux(({ session }) => `${session.sessionId ?? ''}${session.graphQLCacheKey}`);
  const client = createClientForSessionCacheKey(key, useIsScrambled());
  return <GraphQLProvider client={client}>{children}</GraphQLProvider>;
}
