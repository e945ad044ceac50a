/*
 * Queries the service once per call and turns the answer into two store updates, one for the debt
 * flags and one for the learning tab. Errors are caught here, because `setAppStarted` starts this
 * function without waiting for it.
 */
import { CombinedError } from '@urql/core';
import { DateTime } from 'luxon';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { queryUntilAnswered } from '~/graphql/queryUntilAnswered';
import { isDebtPaydownPlanEntrypointEnabled } from '~/models/debtPaydown/isDebtPaydownPlanEntrypointEnabled';
import { logger } from '~/utilities/logger/logger';
import { setAppUseDebtPaydownTab } from './setAppUseDebtPaydownTab';
import { setAppUseLearningTab } from './setAppUseLearningTab';
import { UseBottomTabBarConfigDocument } from './UseBottomTabBarConfig.generated';

/** Loads which screens the More menu offers. If that fails, the menu stays unchanged. */
export async function fetchBottomTabBarConfig(): Promise<void> {
  try {
    const { data } = await queryUntilAnswered(UseBottomTabBarConfigDocument, {
      currentMonth: DateTime.local().toFormat('yyyy-MM'),
    });
    const viewer = data?.viewer;
    // Without a viewer nothing is known about the user, so the flags keep their values instead of
    // turning false.
    if (!viewer) return;
    // A missing signal counts as no signal. The plan exists if its monthly details do, and `!=
    // null` treats undefined like null.
    setAppUseDebtPaydownTab({
      shouldUseDebtPaydownTab: isDebtPaydownPlanEntrypointEnabled(
        viewer.creditCardDebtPaydownPlan.slug,
        'more-menu',
      ),
      hasDebtSignal: viewer.debtPaydownDebtSignal?.hasSignal ?? false,
      hasDebtPaydownPlan: viewer.debtPaydownMonthlyDetails != null,
    });
    setAppUseLearningTab({
      shouldUseLearningTab: viewer.finEdLibraryCohort.slug === 'fin-ed-library_on',
    });
  } catch (error) {
    // A request without a valid sign-in is an expected outcome and is not logged as an error.
    if (error instanceof CombinedError && isUnauthenticatedError(error)) return;
    logger.error('Error fetching bottom tab bar config', { error });
  }
}
