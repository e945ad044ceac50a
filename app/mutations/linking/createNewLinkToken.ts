/*
 * Defines the mutation that requests a token for a new link.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateNewLinkTokenDocument } from './CreateNewLinkToken.generated';

export const createNewLinkToken = createMutation(() => CreateNewLinkTokenDocument);
