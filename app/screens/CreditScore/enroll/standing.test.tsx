/*
 * Checks how the credit enrolment screens bring the stored status into line with what the API
 * answers. Each test first puts an outdated status into the store, then renders a screen against
 * canned responses. The first looks for the text on screen, the second reads the store itself.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditScoreEnrollIntroFork } from './CreditScoreEnrollIntroFork';
import { CreditScoreFeatureActivationSuccess } from './CreditScoreFeatureActivationSuccess';

/**
 * Canned answer for the sync request, keyed by operation name so that it can be spread into `api`.
 */
const standingOf = (syncStatus: string) => ({
  SyncVelmorExperianUser: { syncVelmorExperianUser: { __typename: 'Payload', syncStatus } },
});

// The store is fetched before either test sets a status in it; `void` keeps it from being handed
// to Jest as the hook's result.
beforeAll(() => void getStore());

test('the intro comes back once the lock has run out', async () => {
  // Starts as locked out while the API says "NotEnrolled", so the intro shows only if the fresh
  // answer wins.
  setVelmorCreditEnrollmentStatus('LockedOut');
  const experianSubscription = {
    __typename: 'ExperianSubscription',
    isEnrolledWithExperian: false,
    isVerifiedWithExperian: false,
    supportPhoneNumber: null,
  };
  await renderScreen(CreditScoreEnrollIntroFork, {
    route: Route.CreditScoreEnroll_IntroFork,
    api: {
      CreditScoreEnrollIntroFork: {
        viewer: { __typename: 'User', id: '1', experianSubscription },
      },
      ...standingOf('NotEnrolled'),
    },
  });
  await screen.findByText('Activate your free Credit Report');
});

test('whoever goes on from the activation counts as verified, even if its answer was lost', async () => {
  setVelmorCreditEnrollmentStatus('Unverified');
  const onContinue = jest.fn();
  // The credit data request fails on purpose while the sync still answers "Verified": going on
  // must work without the former.
  await renderScreen(() => <CreditScoreFeatureActivationSuccess onContinue={onContinue} />, {
    route: Route.CreditScoreEnroll_Success,
    api: { BasicCreditData: new Error('Out of order'), ...standingOf('Verified') },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  // "Credit Score" goes by this one.
  await waitFor(() =>
    expect(getStore().getState().reports.syncCreditScoreApi.enrollmentStatus).toBe('Verified'),
  );
});
