import { act } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { getSessionClient } from '~/graphql/getSessionClient';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';

/**
 * Lets a test clear the cache, so that a screen requests its data again. The app does this when a
 * bank has delivered data.
 */
export function withClearableCache(content: ReactNode) {
  let clear = (): void => {};
  function Screen() {
    const [graphQLCacheKey, setKey] = useState(0);
    clear = () => setKey((key) => key + 1);
    return (
      <GraphQLProvider client={getSessionClient({ sessionId: 'session', graphQLCacheKey }, false)}>
        {content}
      </GraphQLProvider>
    );
  }
  return { Screen, clearCache: () => act(async () => clear()) };
}
