import { fetchExchange, makeOperation, type Exchange } from '@urql/core';
import { map, pipe } from 'wonka';
import { fetchWithTimeout } from '~/api/fetchWithTimeout';

/**
 * Mutations get more time than queries. A query can simply be sent again, but after a mutation the
 * user needs to know whether it was carried out.
 */
const QUERY_TIMEOUT_MS = 30_000;
const MUTATION_TIMEOUT_MS = 60_000;

const fetchWithin =
  (timeoutMs: number): typeof fetch =>
  (url, options = {}) =>
    fetchWithTimeout(url as string, options, timeoutMs, async (response) => {
      const { headers, status, statusText } = response;
      const text = await response.text();
      return { headers, status, statusText, text: async () => text } as Response;
    });

const fetchQuery = fetchWithin(QUERY_TIMEOUT_MS);
const fetchMutation = fetchWithin(MUTATION_TIMEOUT_MS);

/** Sends operations to the service, and cancels them if the response takes too long. */
export const timedFetchExchange: Exchange = (input) => (operations$) =>
  pipe(
    operations$,
    map((operation) =>
      makeOperation(operation.kind, operation, {
        fetch: operation.kind === 'mutation' ? fetchMutation : fetchQuery,
      }),
    ),
    fetchExchange(input),
  );
