/*
 * Defines the mutation that reports that the user has cancelled.
 */
import { createMutation } from '~/graphql/createMutation';

import { UserCancelledDocument } from './UserCancelled.generated';

export const userCancelled = createMutation(() => UserCancelledDocument);
