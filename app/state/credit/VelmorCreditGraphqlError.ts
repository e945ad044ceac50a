/*
 * Turns known credit errors from GraphQL responses into an error class with a message for the
 * user. Other errors pass through unchanged.
 */
import { CombinedError } from '@urql/core';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';

const CODES: readonly string[] = [
  GraphQLErrorCode.VELMOR_CREDIT_INTEGRATION_ERROR,
  GraphQLErrorCode.VELMOR_CREDIT_MISSING_CREDIT_INFORMATION,
  GraphQLErrorCode.VELMOR_CREDIT_RATE_LIMIT_ERROR,
  GraphQLErrorCode.VELMOR_CREDIT_UNEXPECTED_ERROR,
];

/** An error of the credit service whose message may be shown to the user. */
export class VelmorCreditGraphqlError extends Error {
  readonly code: string;
  readonly publicErrorMessage: string;

  constructor(code: string, message: string) {
    super(`Error fetching Velmor Credit data: ${code}: ${message}`);
    this.code = code;
    this.publicErrorMessage = message;
  }
}

/**
 * Never returns, so callers need no code for the case after it.
 */
export function handleVelmorCreditGraphqlError(error: Error): never {
  const parsed = error instanceof CombinedError ? parseGraphQLError(error) : null;
  if (parsed && CODES.includes(parsed.code))
    throw new VelmorCreditGraphqlError(parsed.code, parsed.message);
  // Throws the same object again, so that callers can still recognize it, for example as an
  // unauthenticated error in `fetchCreditViewer`.
  throw error;
}
