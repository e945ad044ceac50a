/*
 * Renders the dashboard's credit score card for users in different states. The score data comes
 * from a mocked hook, the migration flag from a scripted API answer and the enrollment status from
 * the real store. The tests check when the activation button is disabled, which modal it opens,
 * and what a verified user sees.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditScoreCard } from './CreditScoreCard';

/**
 * Without a subscription the card offers activation, which the first tests rely on. The last test
 * changes this object and does not restore it, so a test added after it would start with a
 * verified user. Jest lets a mock factory use an outer variable only if its name starts with
 * `mock`.
 */
const mockScores = { experianSubscription: null as object | null, basicCreditData: [{}] };

jest.mock('~/state/credit/useBasicCreditScoreData', () => ({
  // The object is spread at each call, so a render sees the values that the test has set by then.
  useLoadInitialBasicCreditScoreData: () => ({ ...mockScores, loading: false }),
}));

test.each([
  ['Enrolled', false],
  ['LockedOut', true],
])(
  '“Activate Credit Score” is disabled only for users who are locked out (this user: %s)',
  async (status, isDisabled) => {
    getStore();
    // The status is set before the render, so the card never appears with another one.
    setVelmorCreditEnrollmentStatus(status);
    await renderScreen(CreditScoreCard, {
      route: Route.Home_Dashboard,
      api: {
        VelmorCreditScoresExperienceStatus: {
          viewer: { experianSubscription: { requiresVelmorCreditMigration: false } },
        },
      },
    });
    // The card passes one flag to the button for both states, so disabled and busy always go
    // together here.
    const activate = { name: 'Activate Credit Score', disabled: isDisabled, busy: isDisabled };
    // The button is busy for every user until the migration flag is known, so the query has to
    // wait for its final state.
    expect(await screen.findByRole('button', activate)).toBeOnTheScreen();
  },
);

/**
 * Renders the card for a user who is not locked out, so that only the migration flag and the
 * mocked scores vary.
 */
const open = (requiresVelmorCreditMigration: boolean) => {
  getStore();
  setVelmorCreditEnrollmentStatus('Enrolled');
  return renderScreen(CreditScoreCard, {
    route: Route.Home_Dashboard,
    api: {
      VelmorCreditScoresExperienceStatus: {
        viewer: { experianSubscription: { requiresVelmorCreditMigration } },
      },
    },
  });
};

test.each([
  [true, { name: Route.AppModal_ExperianVelmorCreditMigration }],
  [
    false,
    {
      name: Route.AppModal_CreditScoreEnroll,
      params: { isEnrolled: false, enrollmentPath: 'Dashboard' },
    },
  ],
])(
  'with `requiresVelmorCreditMigration: %s`, “Activate Credit Score” opens the modal %j',
  async (must, modal) => {
    const { opened } = await open(must);
    await fireEvent.press(
      await screen.findByRole('button', { name: 'Activate Credit Score', disabled: false }),
    );
    await waitFor(() => expect(opened).toMatchObject([modal]));
  },
);

test('a verified user sees their latest credit score, or the reason why there is none', async () => {
  mockScores.experianSubscription = { isEnrolledWithExperian: true, isVerifiedWithExperian: true };
  // The first score is dated today and each further one a month earlier, so '712' is the latest
  // and '700' is a month old.
  const scoreOf = (...scores: string[]) =>
    scores.map((score, months) => ({
      score,
      score_date: DateTime.now().minus({ months }).toISODate(),
    }));
  mockScores.basicCreditData = scoreOf('712', '700');
  const { unmount } = await open(false);
  expect(await screen.findByLabelText('Credit Score')).toHaveAccessibilityValue({ text: '712' });
  // The mock is a plain object whose changes trigger no render, so the new scores need a newly
  // mounted card.
  await unmount();
  // The first entry is a code instead of a score. The card must explain it and not fall back to
  // the older 700.
  mockScores.basicCreditData = scoreOf('9002', '700');
  await open(false);
  await screen.findByText(/^We couldn't find enough credit history/);
});
