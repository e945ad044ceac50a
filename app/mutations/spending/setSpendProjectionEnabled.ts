/*
 * Defines the mutation that sets whether the spend projection is enabled.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetSpendProjectionEnabledDocument } from './SetSpendProjectionEnabled.generated';

export const setSpendProjectionEnabled = createMutation(() => SetSpendProjectionEnabledDocument);
