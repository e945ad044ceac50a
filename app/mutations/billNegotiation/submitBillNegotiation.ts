import { createMutation } from '~/graphql/createMutation';
import type { SubmitBillNegotiationInput } from '~/graphql/schema.generated';
import { withRequestKey } from '~/graphql/withRequestKey';
import { SubmitBillNegotiationDocument } from './SubmitBillNegotiation.generated';

export const submitBillNegotiation = createMutation(() => ({
  query: SubmitBillNegotiationDocument,
  // Photos and a wallet's token are new with each try: the same bill is the same request.
  wrap: (run) => (input: SubmitBillNegotiationInput) => {
    const { nodeId, customName, billDescription } = input;
    return withRequestKey(
      'submitBillNegotiation',
      { nodeId, customName, billDescription },
      ({ clientMutationId }) => run({ input: { ...input, clientMutationId } }),
    );
  },
}));
