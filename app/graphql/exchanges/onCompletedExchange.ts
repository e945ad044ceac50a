import type { CombinedError, Exchange, Operation } from '@urql/core';
import type { FieldNode, OperationDefinitionNode } from 'graphql';
import { pipe, tap } from 'wonka';
import { throttledTrackEvent } from '~/analytics/throttledTrackEvent';
import { isInMaintenanceMode } from '~/api/isInMaintenanceMode';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { logger } from '~/utilities/logger/logger';
import { TODO_CARD_EXEMPT_MUTATIONS } from '../cache/invalidation/TODO_CARD_EXEMPT_MUTATIONS';
import { getSessionLink } from '../configureGraphQL';
import { getQueryName } from '../getQueryName';
import { getSentHeaders } from '../getSentHeaders';
import { isOutcomeUnknown } from '../isOutcomeUnknown';
import { isUnauthenticatedError } from '../isUnauthenticatedError';
import { parseGraphQLError } from '../parseGraphQLError';
import { SUPPRESS_ERROR_LOGGING_GRAPHQL_ERROR_CODES } from '../SUPPRESS_ERROR_LOGGING_GRAPHQL_ERROR_CODES';
import { reportFirewallBlock } from './reportFirewallBlock';

/**
 * The error of a failed operation. After a network failure, it also names the interrupted query for
 * error reports.
 */
export interface ClientError extends CombinedError {
  query?: string;
  queryVariables?: string;
}

/** The variables that error reports may contain, because their values are never personal data. */
const REPORTED_VARIABLES = new Set(['experimentSlug']);

/**
 * Whether the operation may have changed data that screens show. Ignores the app's own event
 * reports, because reloading the screens would send them again.
 */
function mayHaveChangedData({ kind, query }: Operation): boolean {
  const [definition] = query.definitions as readonly OperationDefinitionNode[];
  const [field] = (definition?.selectionSet.selections ?? []) as readonly FieldNode[];
  return kind === 'mutation' && !TODO_CARD_EXEMPT_MUTATIONS.has(field?.name.value ?? '');
}

function endSession(operation: Operation, queryName: string | undefined): void {
  // The query `BrazeToken` also runs while nobody is signed in, so its authentication errors do not
  // end the session.
  if (queryName === 'BrazeToken') return;
  const { Authorization: authorization, 'X-Carvolin-Session': sessionId } =
    getSentHeaders(operation);
  // An authentication error of an earlier session's request must not end the current session.
  if (sessionId && sessionId !== (CarvolinManager.getSessionId() ?? '0')) return;
  if (authorization) {
    throttledTrackEvent('Authorization Unexpected unauthenticated error', {
      rawTimestamp: new Date().toISOString(),
      kind: operation.kind,
      queryName,
      tLength: authorization.split('Bearer ')[1]?.length,
    });
    getSessionLink().resetSession('bad auth header');
  } else if (operation.context.skipAuthOnError) {
    logger.info('Skipping resetSession for missing auth header due to skipAuthOnError', {
      queryName,
    });
  } else {
    getSessionLink().resetSession('unauthenticated');
  }
}

function handleNetworkError(error: ClientError, operation: Operation): void {
  const response = error.response as { status?: number } | undefined;
  if (response?.status === 403) reportFirewallBlock();
  else logger.warn('Network error', { error });
  error.message = error.networkError?.message ?? error.message;
  error.query = getQueryName(operation.query);
  error.queryVariables = Object.entries((operation.variables ?? {}) as Record<string, unknown>)
    .filter(([name]) => REPORTED_VARIABLES.has(name))
    .map(([name, value]) => `${name}:${String(value)}`)
    .join('|');
}

function handleError(error: ClientError, operation: Operation): void {
  const queryName = getQueryName(operation.query);
  const parsed = parseGraphQLError(error);
  if (isOutcomeUnknown(error) && mayHaveChangedData(operation)) {
    getSessionLink().confirmLostChange();
  }
  if (parsed) {
    if (isUnauthenticatedError(parsed)) {
      endSession(operation, queryName);
    } else if (!SUPPRESS_ERROR_LOGGING_GRAPHQL_ERROR_CODES.has(parsed.code)) {
      logger.warn(`GraphQL Error [${queryName}]: ${parsed.code}, ${parsed.message}`);
    }
    error.message = parsed.message;
  } else if (isInMaintenanceMode(error.response)) {
    getSessionLink().enterMaintenanceMode();
  } else if (error.networkError) {
    handleNetworkError(error, operation);
  }
}

/**
 * Handles the error of a failed operation, for example by ending the session or starting
 * maintenance mode. If a mutation may have been carried out despite its error, reloads the app's
 * data.
 */
export const onCompletedExchange: Exchange =
  ({ forward }) =>
  (operations$) =>
    pipe(
      forward(operations$),
      tap(({ error, operation }) => {
        if (!error) return;
        try {
          handleError(error, operation);
        } catch (failure) {
          logger.error('Failed to handle a GraphQL error', { error: failure });
        }
      }),
    );
