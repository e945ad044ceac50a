import type { Exchange } from '@urql/core';
import { filter, pipe } from 'wonka';
import { getCurrentSession } from '~/utilities/session/currentSession';

/** Blocks all requests and responses after the session has ended. */
export const sessionExchange: Exchange = ({ forward }) => {
  const session = getCurrentSession();
  const isCurrent = () => session === getCurrentSession();
  return (operations$) =>
    pipe(
      operations$,
      // Lets canceled operations pass even after the session has ended, so that their connections
      // are closed.
      filter(({ kind }) => kind === 'teardown' || isCurrent()),
      forward,
      filter(isCurrent),
    );
};
