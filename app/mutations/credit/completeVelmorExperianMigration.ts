/*
 * Completes the migration and then syncs the user, returning the migration's result.
 */
import { createMutation } from '~/graphql/createMutation';
import { CompleteVelmorExperianMigrationDocument } from './CompleteVelmorExperianMigration.generated';
import { syncVelmorExperianUser } from './syncVelmorExperianUser';

const send = createMutation(() => CompleteVelmorExperianMigrationDocument);

export async function completeVelmorExperianMigration() {
  const result = await send({});
  // Runs after the migration has resolved. If the sync rejects, the caller sees a failure although
  // the migration request went through.
  await syncVelmorExperianUser({});
  return result;
}
