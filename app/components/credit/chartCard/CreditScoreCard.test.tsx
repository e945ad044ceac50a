import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditScoreCard } from './CreditScoreCard';

jest.mock('~/state/credit/useBasicCreditScoreData', () => ({
  useLoadInitialBasicCreditScoreData: () => ({ experianSubscription: null, loading: false }),
}));

test.each([
  ['Enrolled', false],
  ['LockedOut', true],
])('whoever is %s finds the score’s activation disabled: %s', async (status, isDisabled) => {
  getStore();
  setVelmorCreditEnrollmentStatus(status);
  await renderScreen(CreditScoreCard, {
    route: Route.Home_Dashboard,
    api: {
      VelmorCreditScoresExperienceStatus: {
        viewer: { experianSubscription: { requiresVelmorCreditMigration: false } },
      },
    },
  });
  const activate = { name: 'Activate Credit Score', disabled: isDisabled, busy: isDisabled };
  expect(await screen.findByRole('button', activate)).toBeOnTheScreen();
});
