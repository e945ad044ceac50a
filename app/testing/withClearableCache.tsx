import { act } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { getSessionClient } from '~/graphql/getSessionClient';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';

/**
 * Lets a test clear the cache, as the app does after a bank has delivered data. Screens then
 * request their data again.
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
