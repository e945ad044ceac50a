import { CombinedError } from '@urql/core';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import type { BankLinkError } from '~/platform/bankLink/types';
import type { ClassifiedError } from './linkTypes';

const isKitError = (failure: unknown): failure is BankLinkError =>
  typeof failure === 'object' && failure !== null && 'errorCode' in failure;

/** Tells the service's refusals from the bank window's and from all else that can go wrong. */
export function getErrorWithType(failure: unknown): ClassifiedError {
  const parsed = failure instanceof CombinedError ? parseGraphQLError(failure) : null;
  if (parsed) return { errorType: 'graphql', error: parsed };
  if (isKitError(failure)) return { errorType: 'plaid', error: failure };
  return { errorType: 'unknown', error: failure };
}
