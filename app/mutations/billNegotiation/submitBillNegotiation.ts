import { createMutation } from '~/graphql/createMutation';
import type { SubmitBillNegotiationInput } from '~/graphql/schema.generated';
import { withRequestKey } from '~/graphql/withRequestKey';
import { SubmitBillNegotiationDocument } from './SubmitBillNegotiation.generated';

export const submitBillNegotiation = createMutation(() => ({
  query: SubmitBillNegotiationDocument,
  // Identifies a repeated request by only three fields, because photos and wallet tokens differ on
  // each try.
  wrap: (run) => (input: SubmitBillNegotiationInput) => {
    const { nodeId, customName, billDescription } = input;
    return withRequestKey(
      'submitBillNegotiation',
      { nodeId, customName, billDescription },
      ({ clientMutationId }) => run({ input: { ...input, clientMutationId } }),
    );
  },
}));
