/*
 * Defines the mutation that updates the user, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateUserDocument } from './UpdateUser.generated';

export const updateUser = createMutation(() => UpdateUserDocument);
