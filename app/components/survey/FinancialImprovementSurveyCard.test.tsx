/*
 * Tests the survey card through the rendered screen, from the viewer data down to the analytics
 * events, the request and the opened modal. `show` sets the clock of luxon and builds a viewer
 * with a given age, experiment variant and list of answered steps. The mocked `trackEvent`
 * collects the events, and its calls are cleared before each test.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime, Settings } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FinancialImprovementSurveyCard } from './FinancialImprovementSurveyCard';

jest.mock('~/analytics/trackEvent');

/**
 * One minute before midnight, so that a count of calendar days and a count of 24-hour periods give
 * different results.
 */
const CREATED = DateTime.fromISO('2027-03-15T23:59');

beforeEach(() => jest.clearAllMocks());
// `show` replaces the global clock of luxon, which would otherwise stay fixed for the next test.
afterEach(() => {
  Settings.now = () => Date.now();
});

/**
 * Shows the card at 0:00, `days` calendar days after a sign-up at 23:59. The app must count
 * calendar days, not periods of 24 hours.
 */
const show = (days: number, variant: string, answered: string[] = []) => {
  // For 5 days this is March 20 at 0:00, just 4 days and 1 minute after the sign-up. Counting
  // periods of 24 hours would give 4, and the survey would not appear.
  const now = CREATED.plus({ days }).startOf('day').toMillis();
  Settings.now = () => now;
  const viewer = {
    id: 'u',
    created_at: CREATED.toISO(),
    surveyCohort: { slug: `financial-improvement-survey-v1_${variant}` },
    dismissibles: answered.map((stepName) => ({
      id: stepName,
      stepName,
      outcome: 'completed',
      platformCompletedOn: null,
      timestamp: '2027-01-01T00:00:00Z',
    })),
  };
  return renderScreen(() => <FinancialImprovementSurveyCard viewer={viewer as never} />, {
    route: Route.Home_Dashboard,
  });
};

test.each([
  [4, 'on', false],
  [5, 'on', true],
  [400, 'off', false],
])(
  'the survey appears from 5 days after sign-up if its experiment is on (%i days, experiment %s)',
  async (days, variant, isAsked) => {
    await show(days, variant);
    // `Number` turns the flag into the expected number of buttons: 1 if the survey is shown, 0 if
    // not.
    expect(screen.queryAllByText('Agree')).toHaveLength(Number(isAsked));
    expect(jest.mocked(trackEvent).mock.calls.map(([name]) => name)).toEqual(
      isAsked ? ['User Sentiment Survey Eligible'] : [],
    );
  },
);

// The step of day 5 is already completed, yet at 120 days the survey is shown again and the answer
// carries the cadence `d90`.
test('the submitted answer contains the survey period in which it was given', async () => {
  const step = 'day5_financial_improvement_survey';
  const { opened, service } = await show(120, 'on', [step]);
  await fireEvent.press(screen.getByText('Disagree'));
  await waitFor(() =>
    expect(service.requestsOf('SubmitFinancialImprovementSurvey')[0]?.variables).toEqual({
      input: {
        surveySentiment: 'disagree',
        source: 'app',
        cadence: 'd90',
        question: 'Velmor Money helps me make smarter financial decisions.',
      },
    }),
  );
  // `toMatchObject` ignores further properties, such as the `source` that is also passed to the
  // modal.
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_FinancialImprovementSurveyFeedback,
        params: { userSentiment: 'disagree', userAgeInDays: 120 },
      },
    ]),
  );
});
