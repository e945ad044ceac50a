/*
 * Defines the mutation that starts an attempt to verify a phone number.
 */
import { createMutation } from '~/graphql/createMutation';
import { VerifyPhoneNumberAttemptDocument } from './VerifyPhoneNumberAttempt.generated';

export const verifyPhoneNumberAttempt = createMutation(() => VerifyPhoneNumberAttemptDocument);
