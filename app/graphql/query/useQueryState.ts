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
  // Another client belongs to another user, perhaps, whose data must not show for one frame. After a
  // cleared cache it is the same one, and a form that is being filled in must not go.
  const isSameQuery = last && isSameSession(last.client, client) && last.args.query === query;
  const previous = isSameQuery ? last.observer.getState() : undefined;
  const request = createRequest(query, variables);
  const observer = createQueryObserver({ client, request, context, pause, previous });
  return { client, args, observer };
}

/** Runs a query on the session's client. The arguments keep their identity while they are equal. */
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
  // A sheet that was handed this may use it after the cache was cleared, and means this screen.
  const latest = useLatest(observer);
  const execute = useCallback(
    (overrides?: Partial<OperationContext>) => latest.current.execute(overrides),
    // oxlint-disable-next-line react/exhaustive-deps -- who waits for another answer sees by it that one is due
    [latest, observer],
  );
  return [state, execute] as const;
}
