import { CombinedError } from '@urql/core';
import { useCallback, useRef, useState } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getCurrentSession } from '~/utilities/session/currentSession';
import { PingDocument } from '~/graphql/Ping.generated';

export interface PingState {
  pingOK: boolean;
  error: CombinedError | null;
  /**
   * The number of finished pings. Callers use it to ignore pings that finished before the current
   * maintenance.
   */
  answers: number;
}

const asCombined = (error: unknown): CombinedError =>
  error instanceof CombinedError ? error : new CombinedError({ networkError: error as Error });

/**
 * Returns the last result and a function that pings the API. A call during a running ping does
 * nothing.
 */
export function usePingQuery(): [PingState, () => void] {
  const [state, setState] = useState<PingState>({ pingOK: false, error: null, answers: 0 });
  const session = useRef<object | null>(null);

  const ping = useCallback(async () => {
    // Skips this ping if another one is running in the same session. A ping from an earlier session
    // never finishes, so it must not block new ones.
    if (session.current === getCurrentSession()) return;
    session.current = getCurrentSession();
    const context = { requestPolicy: 'network-only' as const };
    const answer = await executeGraphQLQuery(PingDocument, {}, context).then(
      ({ data, error }) => ({ pingOK: Boolean(data), error: error ?? null }),
      (error: unknown) => ({ pingOK: false, error: asCombined(error) }),
    );
    session.current = null;
    setState((previous) => ({ ...answer, answers: previous.answers + 1 }));
  }, []);

  return [state, useCallback(() => void ping(), [ping])];
}
