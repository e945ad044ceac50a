import type { IncomingHttpHeaders } from 'node:http';
import type { DatabaseSync } from 'node:sqlite';
import { GraphQLError } from 'graphql';
import type { DateTime } from 'luxon';
import type { TestControls } from './testControls.ts';

/** What every resolver gets as its third argument. */
export interface ServiceContext {
  db: DatabaseSync;
  userId: string | null;
  sessionId: string | null;
  /** The present moment in the household's time zone: its date is the household's "today". */
  now(): DateTime;
  operationName: string | null;
  headers: IncomingHttpHeaders;
  /** The caller showed a session or token that doesn't hold. */
  isRefused: boolean;
  controls: TestControls;
}

/** An error that the app is meant to read: its code, its message, and the fields at fault. */
export class ServiceError extends GraphQLError {
  constructor(
    code: string,
    message: string,
    options: { fields?: Record<string, string>; status?: number } = {},
  ) {
    super(message, {
      extensions: {
        code,
        ...(options.fields && { fieldValidationErrors: options.fields }),
        ...(options.status && { http: { status: options.status } }),
      },
    });
  }
}

export function unauthenticated(): ServiceError {
  return new ServiceError('GRAPHQL_REQUIRES_AUTHENTICATION', 'unauthorized', { status: 401 });
}

export function requireUser(context: ServiceContext): string {
  if (!context.userId) throw unauthenticated();
  return context.userId;
}
