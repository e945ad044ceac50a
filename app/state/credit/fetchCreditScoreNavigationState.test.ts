/*
 * Checks how the subscription's fields map to a navigation status, and that the enrollment status
 * is passed on as `lastSyncStatus`. In the migration case, the user is verified and has a source,
 * so only the migration flag prevents `enrolled`.
 */
import { getCreditScoreNavigationAction } from './fetchCreditScoreNavigationState';

test.each([
  ['enrolled', { isVerifiedWithExperian: true, subscriptionSource: 'velmor' }],
  ['enrolled_not_verified', { isVerifiedWithExperian: false, subscriptionSource: 'velmor' }],
  ['not_enrolled', { isVerifiedWithExperian: false, subscriptionSource: null }],
  [
    'needs_to_be_migrated',
    {
      isVerifiedWithExperian: true,
      subscriptionSource: 'former',
      requiresVelmorCreditMigration: true,
    },
  ],
])(
  'getCreditScoreNavigationAction returns the status %s for %j',
  (navigationStatus, subscription) => {
    const action = getCreditScoreNavigationAction({ ...subscription, enrollmentStatus: 'settled' });
    expect(action.payload).toEqual({ navigationStatus, lastSyncStatus: 'settled' });
  },
);
