/*
 * Defines the mutation that sets whether the minimum due is used.
 */
import { createMutation } from '~/graphql/createMutation';

import { SetUseMinimumDueDocument } from './SetUseMinimumDue.generated';

export const setUseMinimumDue = createMutation(() => SetUseMinimumDueDocument);
