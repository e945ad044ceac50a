import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditScoreEnrollIntroFork } from './CreditScoreEnrollIntroFork';

const standingOf = (syncStatus: string) => ({
  SyncVelmorExperianUser: { syncVelmorExperianUser: { __typename: 'Payload', syncStatus } },
});

beforeAll(() => void getStore());

test('the intro comes back once the lock has run out', async () => {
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
