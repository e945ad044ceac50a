/*
 * Makes the function that sends the RequestNewMfaCode mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { RequestNewMfaCodeDocument } from './RequestNewMFACode.generated';

export const requestNewMFACode = createMutation(() => RequestNewMfaCodeDocument);
