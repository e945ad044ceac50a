/*
 * Turns a failed verification request into a text for the user. The GraphQL error code is looked
 * up in the table of the step that failed, and unknown failures fall back to that step's general
 * text.
 */
import { CombinedError } from '@urql/core';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';

export type VerificationStep = 'send' | 'check';

const TAKEN = 'This phone number is already used by another account.';

/**
 * The same code needs a different text in each step: an invalid value is the phone number when
 * sending, but the typed code when checking.
 */
const TEXTS: Record<VerificationStep, Partial<Record<string, string>> & { other: string }> = {
  send: {
    [GraphQLErrorCode.PHONE_NUMBER_VERIFICATION_INVALID]: 'We can’t text this phone number.',
    [GraphQLErrorCode.PHONE_NUMBER_VERIFICATION_DUPLICATE]: TAKEN,
    [GraphQLErrorCode.PHONE_NUMBER_VERIFICATION_THROTTLED]:
      'You’ve asked for too many codes. Please try again in a few minutes.',
    other: 'We couldn’t send a code. Please try again.',
  },
  check: {
    [GraphQLErrorCode.PHONE_NUMBER_VERIFICATION_INVALID]: 'This verification code is invalid.',
    [GraphQLErrorCode.PHONE_NUMBER_VERIFICATION_DUPLICATE]: TAKEN,
    [GraphQLErrorCode.PHONE_NUMBER_VERIFICATION_THROTTLED]:
      'Too many wrong codes. Please ask for a new one.',
    other: 'We couldn’t check your code. Please try again.',
  },
};

/**
 * Returns the error message for the user. After a network error, the message does not call the code
 * invalid, because the service has not checked it.
 */
export function describeVerificationError(step: VerificationStep, error: unknown): string {
  const code = error instanceof CombinedError ? parseGraphQLError(error)?.code : undefined;
  // The first fallback covers errors without a code, the second covers codes that have no text
  // here.
  return TEXTS[step][code ?? 'other'] ?? TEXTS[step].other;
}
