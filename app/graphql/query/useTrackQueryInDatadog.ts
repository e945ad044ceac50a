/*
 * Measures a screen's wait as a monitoring resource, which an effect starts when fetching begins
 * and stops with a status code when it ends. The ref `running` holds the open resource between
 * renders. `stop` empties it, so the first code wins and later calls do nothing.
 */
import { useEffect, useMemo, useRef, type RefObject } from 'react';
import { monitoring } from '~/platform/monitoring/monitoring';
import { getQueryName } from '../getQueryName';
import { isUnauthenticatedError } from '../isUnauthenticatedError';
import { takeNextNumber } from '../takeNextNumber';
import type { QueryState } from './QueryState';
import type { QueryArgs } from './useQueryState';

const STATUS = { OK: 200, Unauthorized: 401, ClientClosedRequest: 499, InternalServerError: 500 };

interface Resource {
  key: string;
  url: string;
}

const getErrorCode = ({ error }: QueryState): number | undefined => {
  if (!error) return undefined;
  return isUnauthenticatedError(error) ? STATUS.Unauthorized : STATUS.InternalServerError;
};

function stop(running: RefObject<Resource | undefined>, code: number): void {
  if (running.current) monitoring.stopResource(running.current.key, code, 'other');
  running.current = undefined;
}

/** Reports to monitoring how long a screen waits for its query. */
export function useTrackQueryInDatadog({ query, pause }: QueryArgs, state: QueryState): void {
  const resource = useMemo((): Resource => {
    const key = `useQuery:${getQueryName(query) ?? ''}`;
    return { key, url: `${key}:${takeNextNumber()}` };
  }, [query]);
  const errorCode = useMemo(() => getErrorCode(state), [state]);
  const latestErrorCode = useRef<number | undefined>(undefined);
  const running = useRef<Resource | undefined>(undefined);

  // Runs after every render. The order matters: an error must close the resource before the
  // `fetching` check, which would otherwise report 200. A changed query closes the old resource
  // with 499 before a new one starts.
  useEffect(() => {
    latestErrorCode.current = errorCode;
    if (running.current !== resource) stop(running, STATUS.ClientClosedRequest);
    if (errorCode) stop(running, errorCode);
    if (!state.fetching) {
      stop(running, pause ? STATUS.ClientClosedRequest : STATUS.OK);
    } else if (!running.current) {
      monitoring.startResource(resource.key, 'GET', resource.url);
      running.current = resource;
    }
  });

  // Reads the code from a ref, because this cleanup belongs to the first render and would
  // otherwise see only that render's `errorCode`.
  useEffect(() => () => stop(running, latestErrorCode.current ?? STATUS.ClientClosedRequest), []);
}
