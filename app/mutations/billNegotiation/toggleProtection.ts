/*
 * Makes the function that sends the ToggleProtection mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { ToggleProtectionDocument } from './ToggleProtection.generated';

export const toggleProtection = createMutation(() => ToggleProtectionDocument);
