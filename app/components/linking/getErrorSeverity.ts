import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import type { ClassifiedError } from './linkTypes';

/** Errors that the user or the bank must fix, so the app logs them only as information. */
const EXPECTED = new Set([
  'INSUFFICIENT_CREDENTIALS',
  'INVALID_CREDENTIALS',
  'INVALID_MFA',
  'INVALID_UPDATED_USERNAME',
  'ITEM_LOCKED',
  'ITEM_LOGIN_REQUIRED',
  'USER_SETUP_REQUIRED',
  'INSTITUTION_DOWN',
  'INSTITUTION_NOT_RESPONDING',
  'INSTITUTION_NOT_AVAILABLE',
]);

export function getErrorSeverity({ errorType, error }: ClassifiedError): 'info' | 'warn' | 'error' {
  if (errorType === 'graphql' && error.code === GraphQLErrorCode.ITEM_ACCESS_RESTORED) {
    return 'info';
  }
  if (errorType === 'plaid' && EXPECTED.has(error.errorCode)) return 'info';
  if (errorType === 'plaid' && error.errorCode === 'INSTITUTION_NO_LONGER_SUPPORTED') return 'warn';
  return 'error';
}
