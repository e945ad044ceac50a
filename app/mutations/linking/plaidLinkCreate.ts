/*
 * Defines the mutation that reports a newly created Plaid link.
 */
import { createMutation } from '~/graphql/createMutation';
import { PlaidLinkCreateDocument } from './PlaidLinkCreate.generated';

export const plaidLinkCreate = createMutation(() => PlaidLinkCreateDocument);
