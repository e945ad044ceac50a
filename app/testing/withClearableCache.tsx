import { act } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { getSessionClient } from '~/graphql/getSessionClient';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';

/** Lets a test make a screen ask anew for what it shows, as the app does when a bank has delivered. */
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
