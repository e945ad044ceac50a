/*
 * Drives the survey reset through the real screen with a mocked service, first with one refused
 * step and then with success, and compares the toasts and the requests.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FinancialImprovementSurveyCardDebug } from './FinancialImprovementSurveyCardDebug';

const viewer = { __typename: 'User', id: 'user_1', admin: true, isTestUser: false };

test('resetting the survey in the debug menu succeeds only if all three requests succeed', async () => {
  // The `MarkDismissible` handler reads this variable at each request, so a later assignment
  // changes the answers without a new render.
  let refused = 'day90_financial_improvement_survey';
  const { service } = await renderScreen(FinancialImprovementSurveyCardDebug, {
    route: Route.AppModal_FinancialImprovementSurvey_DebugCard,
    api: {
      DebugAccess: { viewer },
      MarkDismissible: ({ input }) =>
        (input as { stepName: string }).stepName === refused
          ? new Error('Not now')
          : { markDismissible: { __typename: 'MarkDismissiblePayload', viewer } },
    },
  });
  // `findByText` waits here, since the screen shows nothing until the access query has answered.
  await fireEvent.press(await screen.findByText('Clear Survey Dismissibles'));
  await screen.findByText('There was an error clearing survey dismissibles');
  expect(screen.queryByText('Successfully cleared survey dismissibles')).toBeNull();

  refused = '';
  await fireEvent.press(await screen.findByText('Clear Survey Dismissibles'));
  await screen.findByText('Successfully cleared survey dismissibles');
  // The last three requests belong to the second press. They send all three steps again, including
  // the two that succeeded before.
  expect(service.requests.slice(-3).map(({ variables }) => variables['input'])).toEqual(
    [5, 90, 365].map((days) => ({
      stepName: `day${days}_financial_improvement_survey`,
      outcome: 'skipped',
    })),
  );
});
