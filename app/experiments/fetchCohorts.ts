/*
 * Queries the variants, converts them with `getCohortFlags` and stores them in one step.
 */
import type { CombinedError } from '@urql/core';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { queryUntilAnswered } from '~/graphql/queryUntilAnswered';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { logger } from '~/utilities/logger/logger';
import { AbTestsCohortsDocument } from './ABTestsCohorts.generated';
import { getCohortFlags } from './getCohortFlags';

/**
 * Loads the user's experiment variants from the service. If that fails, the previous variants stay.
 */
export async function fetchCohorts(): Promise<void> {
  try {
    const { data, error } = await queryUntilAnswered(AbTestsCohortsDocument, {});
    // Sends returned errors down the same path as thrown ones.
    if (error) throw error;
    // The conversion finishes before `setCohorts` runs, so an incomplete response never stores
    // part of the flags.
    if (data?.viewer) setCohorts(getCohortFlags(data.viewer));
  } catch (error) {
    // An ended session is expected, so it is not logged.
    if (isUnauthenticatedError(error as CombinedError)) return;
    logger.error('Error fetching cohorts', { error });
  }
}
