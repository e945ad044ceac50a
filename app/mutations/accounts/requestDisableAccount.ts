/*
 * Sends the mutation that requests disabling an account, with the caller's variables.
 */
import { createMutation } from '~/graphql/createMutation';
import { RequestDisableAccountDocument } from './RequestDisableAccount.generated';

export const requestDisableAccount = createMutation(() => RequestDisableAccountDocument);
