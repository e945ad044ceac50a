/*
 * Renders the dashboard's credit score card with faked responses and checks its main outcomes. The
 * first group covers the score and the offer of a new report, the second test covers a code in
 * place of a score, and the last group covers the modal that opens for a user without a score.
 * Each test sets up the store or the responses it needs before it renders.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditScoreCard } from './CreditScoreCard';

/**
 * The default responses describe an eligible user who doesn't have to migrate. Tests replace
 * single entries by spreading their own over these.
 */
const api = {
  VelmorCreditScoresExperienceStatus: {
    viewer: { experianSubscription: { requiresVelmorCreditMigration: false } },
  },
  VelmorCreditScoreEligibility: {
    viewer: { creditScoreEligibility: 'eligible_for_velmor_credit_score' },
  },
};

// Each row has the next report date, the expected number of "Get it now" buttons and the responses
// that differ from the defaults. A report that is due today is offered, and one due tomorrow
// isn't.
test.each([
  ['2024-03-01', 1, {}],
  [DateTime.now().toISODate(), 1, {}],
  [DateTime.now().plus({ days: 1 }).toISODate(), 0, {}],
  // If the request for the user's eligibility fails, the card must still appear.
  ['2999-03-01', 0, { VelmorCreditScoreEligibility: new Error('Down') }],
])(
  'the credit score card offers a new credit report only once the report is due (on %s)',
  async (nextReportDate, offers, more) => {
    getStore();
    setVelmorCreditEnrollmentStatus('Enrolled');
    // `as never` lets an object with only the fields that matter here pass the type check.
    const subscription = { isEnrolledWithExperian: true, nextReportDate } as never;
    const { service } = await renderScreen(
      () => (
        <CreditScoreCard
          basicCreditData={[
            { score: '712', score_date: '2024-02-01' },
            { score: '700', score_date: '2024-01-01' },
          ]}
          experianSubscription={subscription}
          loading={false}
          showNextReportNotice
          enrollmentPath="Dashboard"
          onPress={jest.fn()}
        />
      ),
      { route: Route.Home_Dashboard, api: { ...api, ...more } },
    );
    // Waiting for the request makes sure that the checks below run after it was sent, which
    // matters for the row where it fails. It also proves that the card sends it only once.
    await waitFor(() => expect(service.requestsOf('VelmorCreditScoreEligibility')).toHaveLength(1));
    // The change is the newest score minus the one before: 712 - 700 = 12.
    await screen.findByLabelText('Credit score 712, Good, up 12 points');
    // `queryAllByText` returns an empty array if nothing matches, so the same line can check for
    // zero buttons.
    expect(screen.queryAllByText('Get it now')).toHaveLength(offers);
  },
);

// Only the newest entry counts. Its 9003 leads to the message, even though the older entry has a
// usable score.
test('if the credit bureau has no current score, the card shows the reason instead of an old score', async () => {
  getStore();
  setVelmorCreditEnrollmentStatus('Enrolled');
  await renderScreen(
    () => (
      <CreditScoreCard
        basicCreditData={[
          { score: '9003', score_date: '2024-02-01' },
          { score: '700', score_date: '2024-01-01' },
        ]}
        experianSubscription={{ isEnrolledWithExperian: true } as never}
        loading={false}
        showNextReportNotice
        enrollmentPath="Dashboard"
        onPress={jest.fn()}
      />
    ),
    { route: Route.Home_Dashboard, api },
  );
  await screen.findByText(/^We couldn't find enough credit history/);
});

test.each([
  [
    false,
    {
      name: Route.AppModal_CreditScoreEnroll,
      params: { supportPhoneNumber: '555-0100', enrollmentPath: 'Dashboard' },
    },
  ],
  [true, { name: Route.AppModal_ExperianVelmorCreditMigration }],
])(
  'with `requiresVelmorCreditMigration: %s`, “Get Your Score” opens the modal %j',
  async (hasToMove, page) => {
    const experianSubscription = { requiresVelmorCreditMigration: hasToMove };
    // The user isn't enrolled in either case, so the empty card appears both times and the
    // migration flag alone decides which modal opens.
    const subscription = { isEnrolledWithExperian: false, supportPhoneNumber: '555-0100' } as never;
    const { opened } = await renderScreen(
      () => (
        <CreditScoreCard
          basicCreditData={null}
          experianSubscription={subscription}
          loading={false}
          showNextReportNotice
          enrollmentPath="Dashboard"
          onPress={jest.fn()}
        />
      ),
      {
        route: Route.Home_Dashboard,
        api: { ...api, VelmorCreditScoresExperienceStatus: { viewer: { experianSubscription } } },
      },
    );
    await fireEvent.press(await screen.findByText('Get Your Score'));
    // `toMatchObject` ignores additional params of the modal, but the array must have exactly one
    // entry, so a second opened modal would fail the test.
    await waitFor(() => expect(opened).toMatchObject([page]));
  },
);
