/*
 * Makes the function that sends the SyncVelmorExperianUser mutation;
 * completeVelmorExperianMigration calls it as its last step.
 */
import { createMutation } from '~/graphql/createMutation';
import { SyncVelmorExperianUserDocument } from './SyncVelmorExperianUser.generated';

export const syncVelmorExperianUser = createMutation(() => SyncVelmorExperianUserDocument);
