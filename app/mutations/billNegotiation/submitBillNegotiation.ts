import { createMutation } from '~/graphql/createMutation';
import { SubmitBillNegotiationDocument } from './SubmitBillNegotiation.generated';

export const submitBillNegotiation = createMutation(() => SubmitBillNegotiationDocument);
