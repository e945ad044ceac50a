import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { importFixtures } from '~/mutations/debug/importFixtures';
import { exitOnboarding } from '~/state/slices/onboarding/exitOnboarding';
import { logger } from '~/utilities/logger/logger';

/** Imports test data, so that automated tests need neither the debug menu nor a restart. */
export async function setupTestEnvironment(options: { fixtures: string[] }): Promise<void> {
  const { fixtures } = options;
  if (getCurrentEnvironment() === 'production' || fixtures.length === 0) return;
  exitOnboarding();
  logger.info('setupTestEnvironment: importing fixtures', { options });
  await importFixtures({ fixtures });
}
