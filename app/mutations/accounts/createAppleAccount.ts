/*
 * Sends the mutation that creates an Apple account of a given type.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateAppleAccountDocument } from './CreateAppleAccount.generated';

export const createAppleAccount = createMutation(() => CreateAppleAccountDocument);
