/*
 * Defines the mutation that reports an update of a Plaid link.
 */
import { createMutation } from '~/graphql/createMutation';
import { PlaidLinkUpdateDocument } from './PlaidLinkUpdate.generated';

export const plaidLinkUpdate = createMutation(() => PlaidLinkUpdateDocument);
