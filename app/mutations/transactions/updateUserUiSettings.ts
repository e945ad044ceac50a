/*
 * Defines the mutation that updates the user's UI settings, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateUserUiSettingsDocument } from './UpdateUserUiSettings.generated';

export const updateUserUiSettings = createMutation(() => UpdateUserUiSettingsDocument);
