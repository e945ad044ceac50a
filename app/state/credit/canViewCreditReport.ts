import type { CombinedError } from '@urql/core';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { setExperianSubscription } from '~/state/slices/reports/creditActions';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { CreditReportVisibilityDocument } from './CreditReportVisibility.generated';

/**
 * Whether the user's enrollment allows them to see a credit report, or null if this could not be
 * determined.
 */
export async function canViewCreditReport(): Promise<boolean | null> {
  try {
    const { data } = await executeGraphQLQuery(CreditReportVisibilityDocument);
    if (!data?.viewer) return null;
    const subscription = data.viewer.experianSubscription;
    if (!subscription) throw new Error('The answer holds no subscription');
    // Keeps the stored dates, because this query does not return them. The app needs them to notice
    // a new report or score.
    const { nextReportDate = null, nextScoreDate = null } =
      getState_UNSAFE()?.reports.experianSubscription ?? {};
    setExperianSubscription({
      ...subscription,
      velmorHistoricalCreditDataUrl: null,
      nextReportDate,
      nextScoreDate,
    });
    return subscription.isEnrolledWithExperian && subscription.isVerifiedWithExperian;
  } catch (error) {
    if (!isUnauthenticatedError(error as CombinedError))
      logger.error('Error fetching credit report visibility', { error });
    return null;
  }
}
