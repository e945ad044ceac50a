/*
 * Defines the mutation that submits the user's response to an inquiry.
 */
import { createMutation } from '~/graphql/createMutation';

import { SubmitInquiryResponseDocument } from './SubmitInquiryResponse.generated';

export const submitInquiryResponse = createMutation(() => SubmitInquiryResponseDocument);
