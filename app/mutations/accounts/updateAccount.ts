/*
 * Sends the mutation that updates an account, with the caller's variables.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateAccountDocument } from './UpdateAccount.generated';

export const updateAccount = createMutation(() => UpdateAccountDocument);
