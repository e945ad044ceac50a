/*
 * Works out the navigation status of the credit score from the user's subscription and stores it
 * in the state. A run first waits for the credit sync to settle, then compares the enrollment
 * status with the previous one, and only then queries the service if needed. The outcome is
 * dispatched as a success, an error or a cache hit.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import {
  foundHandlerStateInCache,
  setCreditScoreNavigationStatusError,
  setCreditScoreNavigationStatusLoading,
  setCreditScoreNavigationStatusSuccess,
} from '~/state/slices/reports/creditScoreNavigationStatus';
import type { NavigationStatus } from '~/state/slices/reports/ReportsState';
import type { AppThunk } from '~/state/store/AppStore';
import { bindActionCreator } from '~/state/store/bindActionCreator';
import { logger } from '~/utilities/logger/logger';
import { syncCreditScoreApi, waitForSyncStatusToSettle } from './syncCreditScoreApi';
import { CreditScoreNavigationStatusDocument } from './CreditScoreNavigationStatus.generated';

interface Standing {
  isVerifiedWithExperian?: boolean;
  requiresVelmorCreditMigration?: boolean;
  subscriptionSource?: string | null;
}

/**
 * A query is due if no status was ever determined or the enrollment status differs from the
 * previous one. With the same enrollment status and a known navigation status, the stored result
 * is reused.
 */
export const shouldCallNavigationQuery = ({
  enrollmentStatus,
  navigationStatus,
  previousEnrollmentStatus,
}: {
  enrollmentStatus: string | null;
  navigationStatus: NavigationStatus;
  previousEnrollmentStatus: string | null;
}): boolean =>
  navigationStatus === 'not_initialized' || enrollmentStatus !== previousEnrollmentStatus;

function getNavigationStatus(subscription: Standing): NavigationStatus {
  const { isVerifiedWithExperian: isVerified, subscriptionSource: source } = subscription;
  // Migration comes first, because it applies even to a verified user with a source.
  if (subscription.requiresVelmorCreditMigration) return 'needs_to_be_migrated';
  // Compares with `false`, so that a missing value is not taken for an unverified user. An
  // unverified user with a source has enrolled but not finished verification; without a source,
  // there is no enrollment.
  if (isVerified === false) return source ? 'enrolled_not_verified' : 'not_enrolled';
  if (!isVerified || !source)
    logger.error('Should not reach CreditScoreNavigationStatus uninitialized state.', {
      subscription,
    });
  return 'enrolled';
}

export const getCreditScoreNavigationAction = ({
  enrollmentStatus,
  ...subscription
}: Standing & { enrollmentStatus: string | null }) =>
  setCreditScoreNavigationStatusSuccess({
    navigationStatus: getNavigationStatus(subscription),
    lastSyncStatus: enrollmentStatus,
  });

/**
 * Bypasses the cache, because a query is made only when the stored result may be outdated.
 */
export const getCreditScoreNavigationStatus = () =>
  executeGraphQLQuery(CreditScoreNavigationStatusDocument, {}, { requestPolicy: 'network-only' });

/**
 * Determines which screen "Credit Score" opens. Asks the service again only if the user's
 * enrollment status has changed since the last time.
 */
export const fetchCreditScoreNavigationState = bindActionCreator(
  ({ isCacheWarming = false }: { isCacheWarming?: boolean } = {}): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      // Cache warming does not set the loading status, so it leaves the current status in place
      // until there is a result.
      if (!isCacheWarming) dispatch(setCreditScoreNavigationStatusLoading());
      // Starts the sync if it has never run. Without it, the wait below would time out.
      if (getState().reports.syncCreditScoreApi.status === 'unintialized') syncCreditScoreApi();
      try {
        await waitForSyncStatusToSettle();
      } catch (error) {
        // A failed wait ends cache warming quietly. Other callers get the error.
        if (isCacheWarming) return;
        logger.error('Waiting for the settled sync status of syncCreditScoreApi failed', { error });
        throw error;
      }

      // Reads the state only after the wait, because the sync may have changed the enrollment
      // status in the meantime.
      const {
        syncCreditScoreApi: { enrollmentStatus },
        creditScoreNavigationStatus: held,
      } = getState().reports;
      const isDue = shouldCallNavigationQuery({
        enrollmentStatus,
        navigationStatus: held.navigationStatus,
        previousEnrollmentStatus: held.previousSyncEnrollmentStatus,
      });
      if (!isDue) return void dispatch(foundHandlerStateInCache());

      // Turns a failed request into null, so that it ends in the error status below, just like a
      // response without a viewer.
      const viewer = (await getCreditScoreNavigationStatus().catch(() => null))?.data?.viewer;
      if (viewer)
        dispatch(
          getCreditScoreNavigationAction({ ...viewer.experianSubscription, enrollmentStatus }),
        );
      else dispatch(setCreditScoreNavigationStatusError());
    },
);
