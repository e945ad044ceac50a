/*
 * Defines the mutation that requests a token for updating an existing link.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateUpdateLinkTokenDocument } from './CreateUpdateLinkToken.generated';

export const createUpdateLinkToken = createMutation(() => CreateUpdateLinkTokenDocument);
