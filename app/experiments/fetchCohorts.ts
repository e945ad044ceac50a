import type { CombinedError } from '@urql/core';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { queryUntilAnswered } from '~/graphql/queryUntilAnswered';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { logger } from '~/utilities/logger/logger';
import { AbTestsCohortsDocument } from './ABTestsCohorts.generated';
import { getCohortFlags } from './getCohortFlags';

/** Asks the service which variants the user gets. Without an answer the last ones stay. */
export async function fetchCohorts(): Promise<void> {
  try {
    const { data, error } = await queryUntilAnswered(AbTestsCohortsDocument, {});
    if (error) throw error;
    if (data?.viewer) setCohorts(getCohortFlags(data.viewer));
  } catch (error) {
    if (isUnauthenticatedError(error as CombinedError)) return;
    logger.error('Error fetching cohorts', { error });
  }
}
