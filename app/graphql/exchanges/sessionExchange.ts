import type { Exchange } from '@urql/core';
import { filter, pipe } from 'wonka';
import { getCurrentSession } from '~/utilities/session/currentSession';

/** After the end of its client's session, nothing is sent any more and no answer arrives. */
export const sessionExchange: Exchange = ({ forward }) => {
  const session = getCurrentSession();
  const isCurrent = () => session === getCurrentSession();
  return (operations$) =>
    pipe(
      operations$,
      // What is called off frees its connection.
      filter(({ kind }) => kind === 'teardown' || isCurrent()),
      forward,
      filter(isCurrent),
    );
};
