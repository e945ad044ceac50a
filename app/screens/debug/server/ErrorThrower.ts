/*
 * Throws a sample error of the chosen type while rendering, so that an error boundary above can
 * catch it, and renders nothing if no type is given.
 */
import { CombinedError } from '@urql/core';

/**
 * These are functions, so that each throw creates a fresh error.
 */
const ERRORS = {
  client: () => new Error('Test Client Error - ErrorBoundary should show client error screen'),
  network: () => new CombinedError({ networkError: new Error('Network request failed') }),
  firewall: () =>
    new CombinedError({
      networkError: new Error('Blocked by firewall'),
      response: { status: 403 },
    }),
  graphql: () =>
    new CombinedError({
      graphQLErrors: [{ message: 'Test GraphQL Error', extensions: { code: 'TEST_ERROR' } }],
    }),
};

export type ErrorType = keyof typeof ERRORS;

export function ErrorThrower({ errorType }: { errorType?: ErrorType | undefined }) {
  // Types are not checked at run time, and hasOwn also rejects inherited names such as 'toString'.
  if (errorType && Object.hasOwn(ERRORS, errorType)) throw ERRORS[errorType]();
  return null;
}
