import { CombinedError } from '@urql/core';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import type { BankLinkError } from '~/platform/bankLink/types';
import type { ClassifiedError } from './linkTypes';

const isKitError = (failure: unknown): failure is BankLinkError =>
  typeof failure === 'object' && failure !== null && 'errorCode' in failure;

/** Classifies an error by its origin: our service, the bank's sign-in window, or anything else. */
export function getErrorWithType(failure: unknown): ClassifiedError {
  const parsed = failure instanceof CombinedError ? parseGraphQLError(failure) : null;
  if (parsed) return { errorType: 'graphql', error: parsed };
  if (isKitError(failure)) return { errorType: 'plaid', error: failure };
  return { errorType: 'unknown', error: failure };
}
