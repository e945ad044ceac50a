import {
  createRequest,
  type AnyVariables,
  type Client,
  type DocumentInput,
  type OperationContext,
} from '@urql/core';
import { useCallback, useState, useSyncExternalStore } from 'react';
import { useLatest } from '~/utilities/react/useLatest';
import { isSameSession } from '../clientSessions';
import { useClient } from '../useClient';
import { createQueryObserver, type QueryObserver } from './createQueryObserver';

export interface QueryArgs {
  query: DocumentInput;
  variables: AnyVariables;
  context: Partial<OperationContext>;
  pause: boolean;
}

interface Observed {
  client: Client;
  args: QueryArgs;
  observer: QueryObserver;
}

function observe(client: Client, args: QueryArgs, last?: Observed): Observed {
  const { query, variables, context, pause } = args;
  // Keeps the previous data while new data is loading, but only within a session. Another session
  // may belong to another user.
  const isSameQuery = last && isSameSession(last.client, client) && last.args.query === query;
  const previous = isSameQuery ? last.observer.getState() : undefined;
  const request = createRequest(query, variables);
  const observer = createQueryObserver({ client, request, context, pause, previous });
  return { client, args, observer };
}

/**
 * Runs a query on the session's client. Pass the same `args` object while its content is equal,
 * because a new object restarts the query.
 */
export function useQueryState(args: QueryArgs) {
  const client = useClient();
  const [last, setLast] = useState(() => observe(client, args));
  let current = last;
  if (last.client !== client || last.args !== args) {
    current = observe(client, args, last);
    setLast(current);
  }
  const { observer } = current;

  const state = useSyncExternalStore(observer.subscribe, observer.getState, observer.getState);
  // Lets an old `execute` function refresh the current data. An open sheet may still call such a
  // function after the cache was cleared.
  const latest = useLatest(observer);
  const execute = useCallback(
    (overrides?: Partial<OperationContext>) => latest.current.execute(overrides),
    // oxlint-disable-next-line react/exhaustive-deps -- a new observer needs a new function, which tells callers that new data is on its way
    [latest, observer],
  );
  return [state, execute] as const;
}
