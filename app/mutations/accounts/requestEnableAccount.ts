/*
 * Sends the mutation that requests enabling an account, with the caller's variables.
 */
import { createMutation } from '~/graphql/createMutation';
import { RequestEnableAccountDocument } from './RequestEnableAccount.generated';

export const requestEnableAccount = createMutation(() => RequestEnableAccountDocument);
