/*
 * Defines the mutation that updates the user's attributes, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateUserAttributesDocument } from './UpdateUserAttributes.generated';

export const updateUserAttributes = createMutation(() => UpdateUserAttributesDocument);
