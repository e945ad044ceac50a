/*
 * Makes the function that sends the SubmitBillMfa mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitBillMfaDocument } from './SubmitBillMFA.generated';

export const submitBillMFA = createMutation(() => SubmitBillMfaDocument);
