/*
 * Rebuilds each operation with new `fetchOptions` before it is sent. `withHeaders` waits for the
 * token and the carrier name at the same time, and both lookups turn a failure into a fallback
 * value, so neither one stops the request. Teardowns skip this preparation, but cancel one that is
 * still running for the same key.
 */
import { makeOperation, type Exchange, type Operation } from '@urql/core';
import { filter, fromPromise, merge, mergeMap, pipe, share, takeUntil } from 'wonka';
import { cellular } from '~/platform/cellular/cellular';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { monitoring } from '~/platform/monitoring/monitoring';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getUserAgent } from '~/platform/deviceInfo/getUserAgent';
import { toHeaderText } from '~/platform/deviceInfo/toHeaderText';
import { getTimeZone } from '~/utilities/dates/getTimeZone';
import { getSessionLink } from '../configureGraphQL';
import { getQueryName } from '../getQueryName';

/**
 * A successful lookup sets only `accessToken`, and a failed one only `isOffline`. Without a token,
 * the request is sent without an `Authorization` header.
 */
interface Lookup {
  accessToken?: string | null;
  isOffline?: boolean;
}

async function lookUpToken(operationName: string | undefined): Promise<Lookup> {
  try {
    return { accessToken: await getSessionLink().getAccessToken(operationName) };
  } catch (error) {
    // A failure with any other code gives `false`, so an authentication error of the request may
    // then end the session.
    return { isOffline: (error as { code?: unknown } | null)?.code === 'DEVICE_OFFLINE' };
  }
}

async function getCarrier(): Promise<string> {
  const name = await cellular.getCarrierName().catch(() => null);
  // Uses `||`, so that a name that ends up as empty text also becomes `unknown`.
  return toHeaderText(name ?? '') || 'unknown';
}

async function withHeaders(operation: Operation): Promise<Operation> {
  const operationName = getQueryName(operation.query);
  const [{ accessToken, isOffline }, carrier] = await Promise.all([
    lookUpToken(operationName),
    getCarrier(),
  ]);
  const { fetchOptions } = operation.context;
  // The options may be a function, which has to be called before its result can be spread. Its
  // headers are spread first below, so the ones added here replace those of the same name.
  const options = (typeof fetchOptions === 'function' ? fetchOptions() : fetchOptions) ?? {};
  return makeOperation(operation.kind, operation, {
    // While the device is offline, its access token can't be refreshed. A request that is refused
    // for this reason must not end the session.
    skipAuthOnError: isOffline,
    fetchOptions: {
      ...options,
      headers: {
        ...(options.headers as Record<string, string> | undefined),
        'X-Carvolin-Device-UID': deviceInfo.uniqueId,
        'X-Carvolin-Session': CarvolinManager.getSessionId() ?? '0',
        'X-Carvolin-Carrier': carrier,
        'X-Carvolin-Timezone': getTimeZone(),
        'User-Agent': getUserAgent(),
        ...monitoring.getGraphQLHeaders({
          operationName: operationName ?? '',
          operationType: operation.kind,
        }),
        ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
      },
    },
  });
}

/**
 * Adds the access token, and headers that describe the device. Waits for the token, so a later
 * request may be sent before an earlier one.
 */
export const headersExchange: Exchange =
  ({ forward }) =>
  (operations$) => {
    // Shared, because the source is subscribed to for the operations, for the teardowns and again
    // for each operation in preparation.
    const shared$ = share(operations$);
    const prepared$ = pipe(
      shared$,
      filter(({ kind }) => kind !== 'teardown'),
      mergeMap((operation) =>
        pipe(
          fromPromise(withHeaders(operation)),
          takeUntil(
            pipe(
              shared$,
              filter(({ kind, key }) => kind === 'teardown' && key === operation.key),
            ),
          ),
        ),
      ),
    );
    // Teardowns are passed on at once. If one arrives before the headers are ready, its operation
    // is never forwarded.
    const teardowns$ = pipe(
      shared$,
      filter(({ kind }) => kind === 'teardown'),
    );
    return forward(merge([prepared$, teardowns$]));
  };
