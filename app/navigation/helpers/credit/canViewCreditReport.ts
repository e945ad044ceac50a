/*
 * Asks the service whether the user is both enrolled and verified, and stores the subscription
 * from the answer. Callers must tell false, a definite no, from null, which means that nothing is
 * known.
 */
import type { CombinedError } from '@urql/core';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isUnauthenticatedError } from '~/graphql/isUnauthenticatedError';
import { watchSession } from '~/state/credit/watchSession';
import { setExperianSubscription } from '~/state/slices/reports/creditActions';
import { logger } from '~/utilities/logger/logger';
import { CreditReportVisibilityDocument } from './CreditReportVisibility.generated';

/** Null when the service gave no answer. */
export async function canViewCreditReport(): Promise<boolean | null> {
  // Has to start before the request, so that an answer that arrives after the session has changed
  // is dropped and not stored.
  const isSameSession = watchSession();
  try {
    const { data } = await executeGraphQLQuery(CreditReportVisibilityDocument);
    if (!data?.viewer || !isSameSession()) return null;
    const subscription = data.viewer.experianSubscription;
    if (!subscription) throw new Error('The answer holds no subscription');
    setExperianSubscription({
      ...subscription,
      velmorHistoricalCreditDataUrl: null,
      nextReportDate: null,
      nextScoreDate: null,
    });
    return subscription.isEnrolledWithExperian && subscription.isVerifiedWithExperian;
  } catch (error) {
    // An unauthenticated request isn't logged, but it also gives null.
    if (!isUnauthenticatedError(error as CombinedError))
      logger.error('Error fetching credit report visibility', { error });
    return null;
  }
}
