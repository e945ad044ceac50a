/*
 * Turns a failure and its circumstances into one flat record for the log and for analytics. The
 * kind decides which shape `error` is assumed to have, so the caller must pass a matching pair.
 * The kind is first refined into an error type, and that type then decides whether details of the
 * response are included.
 */
import type { CombinedError } from '@urql/core';
import { getAnalyticSessionIdForSegment } from '~/analytics/analyticSessionId';
import type { ScreenWrapperValue } from '~/component-library';
import type { ParsedGraphQLError } from '~/graphql/parseGraphQLError';
import type { NetworkState } from '~/platform/network/types';
import type { Route } from '~/navigation/helpers/Route';
import { isScreenRoute, routeToAnalyticsConfig } from '../tracking/routeToAnalyticsConfig';

export type ErrorScreenKind = 'network' | 'firewall' | 'graphql' | 'client';

interface Circumstances {
  screen: ScreenWrapperValue;
  network: NetworkState;
  updateAvailable: boolean;
}

/**
 * Both fields are optional because a `CombinedError` doesn't have them by itself.
 */
type NetworkFailure = CombinedError & { query?: string; queryVariables?: string };

/**
 * Splits `network` by what is known: a 502 has a response and becomes `backend`, while a failed
 * request without one becomes `offline` or stays `network`.
 */
const errorType = (kind: ErrorScreenKind, error: unknown, isOnline: boolean): string => {
  if (kind !== 'network') return kind;
  if ((error as CombinedError).response) return 'backend';
  return isOnline ? kind : 'offline';
};

/**
 * Types other than `backend`, including `firewall`, get 'none' in each field, so the record keeps
 * the same keys.
 */
function response(type: string, error: unknown): Record<string, unknown> {
  const answer = type === 'backend' ? (error as CombinedError).response : undefined;
  return {
    responseStatus: answer?.status ?? 'none',
    responseType: answer?.type ?? 'none',
    responseUrl: answer?.url ?? 'none',
    contentType: answer?.headers?.get?.('content-type') ?? 'none',
  };
}

const operation = (kind: ErrorScreenKind, error: unknown): Record<string, unknown> => {
  // A `network` error may also be a plain `Error` for missing screen code. Both values are then
  // undefined.
  if (kind !== 'network' && kind !== 'firewall') return {};
  const { query, queryVariables } = error as NetworkFailure;
  return { query, queryVariables };
};

/** Returns the properties to log and track when the user sees an error page. */
export function buildErrorReport(
  kind: ErrorScreenKind,
  error: unknown,
  { screen, network, updateAvailable }: Circumstances,
): Record<string, unknown> {
  // An unknown state, such as null, counts as online.
  const isOnline = network.isInternetReachable !== false;
  const type = errorType(kind, error, isOnline);
  const parsed = kind === 'graphql' ? (error as ParsedGraphQLError) : undefined;
  // The lookup runs only for a known screen route. Otherwise the record has no `screenCategory`
  // key.
  const category = isScreenRoute(screen.route)
    ? routeToAnalyticsConfig(screen.route as Route).category
    : undefined;
  return {
    errorType: type,
    errorCode: parsed?.code ?? 'none',
    errorMessage: parsed?.message ?? (error instanceof Error ? error.message : error),
    screenType: screen.screenType ?? 'unknown',
    route: screen.route ?? 'unknown',
    screenName: screen.screenName ?? 'unknown',
    ...(category && { screenCategory: category }),
    isOnline,
    networkType: network.type,
    updateAvailable,
    ...response(type, error),
    analyticsSessionId: getAnalyticSessionIdForSegment(),
    ...operation(kind, error),
  };
}
