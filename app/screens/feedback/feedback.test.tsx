/*
 * Tests the feedback screens against a fake service whose answers can be changed during a test.
 * Most cases follow one pattern: let a request fail, check that the input survives, then let it
 * succeed and compare what was sent. Others check what is stored when a screen is closed, and the
 * edges of the score survey. `opened` collects the routes that a screen opens, including the one
 * that appears after a failed request.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getCannyToken } from '~/api/getCannyToken';
import { URLS } from '~/config/URLS';
import { Route } from '~/navigation/helpers/Route';
import { NpsFeedbackNavigator } from '~/navigation/navigators/feedback/NpsFeedbackNavigator';
import { renderScreen } from '~/testing/renderScreen';
import { CannyScreen } from './CannyScreen';
import { LeaveFeedbackScreen } from './LeaveFeedbackScreen';
import { NpsDone } from './nps/NpsDone';
import { NpsQuantitativeInput } from './nps/NpsQuantitativeInput';
import { FinancialImprovementSurveyFeedbackScreen } from './survey/FinancialImprovementSurveyFeedbackScreen';

// Jest moves these calls above the imports, so the screens already get the mocked modules when
// they load.
jest.mock('~/analytics/trackEvent');
jest.mock('~/api/getCannyToken');

const onRequestClose = jest.fn();
// The mock is shared by the tests in this file, so its calls are cleared. Otherwise, the checks
// for exactly one call would also count calls from earlier tests.
beforeEach(() => onRequestClose.mockClear());

test('a comment that could not be sent can be sent again together with its emoji', async () => {
  const { service, opened, unmount } = await renderScreen(
    () => <LeaveFeedbackScreen feature="budget" emoji="angry" onRequestClose={onRequestClose} />,
    { route: Route.AppModal_LeaveFeedback, api: { SubmitFeedbackV2: new Error('down') } },
  );
  const field = screen.getByPlaceholderText('How can we improve?');
  await fireEvent.changeText(field, 'More colours');
  await fireEvent.press(screen.getByText('Submit feedback'));
  // The failed request opens one route. Waiting for it ensures that the first attempt is over
  // before the service's answer changes.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(onRequestClose).not.toHaveBeenCalled();
  service.answer({ SubmitFeedbackV2: {} });
  await fireEvent.press(screen.getByText('Submit feedback'));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // Unmounting runs the screen's cleanup, which would send the emoji alone if it were not marked
  // as submitted. The requests are therefore read only after this.
  await unmount();
  const sent = service.requestsOf('SubmitFeedbackV2').map(({ variables }) => variables.input);
  const whole = { emoji: 'angry', feature: 'budget', message: 'More colours' };
  // Expects exactly two requests, the failed one and the repeated one, both with emoji and
  // comment. A third request or a null message would fail here.
  expect(sent).toMatchObject([whole, whole]);
});

test('closing the feedback form without a comment sends only the emoji', async () => {
  const { service, unmount } = await renderScreen(
    () => <LeaveFeedbackScreen feature="budget" emoji="smiley" onRequestClose={onRequestClose} />,
    { route: Route.AppModal_LeaveFeedback, api: { SubmitFeedbackV2: {} } },
  );
  // Nothing was typed or submitted, so the request can only come from the cleanup on unmount.
  await unmount();
  await waitFor(() => expect(service.requestsOf('SubmitFeedbackV2')).toHaveLength(1));
  expect(service.requestsOf('SubmitFeedbackV2')[0]!.variables.input).toMatchObject({
    emoji: 'smiley',
    message: null,
  });
});

test('if sending the survey fails, the user can send the same answers again', async () => {
  const { service, opened } = await renderScreen(
    () => (
      <FinancialImprovementSurveyFeedbackScreen
        userAgeInDays={95}
        userSentiment="agree"
        source="email"
        onRequestClose={onRequestClose}
      />
    ),
    {
      route: Route.AppModal_FinancialImprovementSurveyFeedback,
      api: { SubmitFinancialImprovementSurvey: new Error('down') },
    },
  );
  // The question depends on the sentiment: "agree" asks how the app has helped, while "disagree"
  // in the test below asks how it could help.
  await screen.findByText('How have we helped you make smarter financial decisions?');
  await fireEvent.changeText(screen.getByLabelText('Your answer'), 'Fewer fees');
  await fireEvent.press(screen.getByText('Share feedback'));
  await waitFor(() => expect(opened).toHaveLength(1));
  service.answer({ SubmitFinancialImprovementSurvey: {} });
  await fireEvent.press(screen.getByText('Share feedback'));
  // The first route came from the failure and the second is the confirmation, so the list grows to
  // two.
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened[1]!.name).toBe(Route.AppModal_FinancialImprovementSurveyConfirmation);
  // Index 1 is the second attempt. It must still carry the text typed before the failure, as the
  // test does not enter it again.
  expect(service.requestsOf('SubmitFinancialImprovementSurvey')[1]!.variables.input).toMatchObject({
    surveySentiment: 'agree',
    surveyFeedback: 'Fewer fees',
    source: 'email',
  });
  // Closing the thank-you screen also closes the answered survey below it.
  const { onCloseConfirmationScreen } = opened[1]!.params as Record<string, () => void>;
  // Calls the callback handed over in the route's parameters, as the confirmation screen is not
  // rendered here.
  onCloseConfirmationScreen!();
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

// Each row holds the texts to press and the outcome to expect. The empty list means that the user
// just leaves the survey, which is stored as "completed".
test.each([
  [['I prefer not to answer'], 'dismissed'],
  [[], 'completed'],
])(
  'closing the survey after the presses %j stores the outcome "%s" only once',
  async (presses, outcome) => {
    const { service, unmount } = await renderScreen(
      () => (
        <FinancialImprovementSurveyFeedbackScreen
          userAgeInDays={6}
          userSentiment="disagree"
          source="app"
          onRequestClose={onRequestClose}
        />
      ),
      { route: Route.AppModal_FinancialImprovementSurveyFeedback },
    );
    await screen.findByText('How could we help you make smarter financial decisions?');
    for (const text of presses) await fireEvent.press(screen.getByText(text));
    // The survey is closed even after a press that already gave an outcome, to check that closing
    // does not store a second one.
    await unmount();
    await waitFor(() => expect(service.requests).not.toEqual([]));
    // Compares the whole list with a single entry, so a second request of any kind would fail the
    // test.
    expect(service.requests.map(({ variables }) => variables.input)).toEqual([
      expect.objectContaining({ outcome }),
    ]);
  },
);

// The first column only completes the test's name, which is why the test ignores that parameter.
test.each([
  ['the feedback board', 'https://board.example/?ssoToken=a', 'https://board.example/?ssoToken=a'],
  ['the "not found" page if the board has no URL', undefined, URLS.NOT_FOUND],
])('the screen for feature requests opens %s', async (_, address, uri) => {
  jest.mocked(getCannyToken).mockResolvedValue(address);
  await renderScreen(CannyScreen, { route: Route.AppModal_CannyScreen });
  // Uses `findBy` because the web view is mounted only after the mocked address has arrived.
  expect(await screen.findByLabelText('Feature requests')).toHaveProp('source', { uri });
});

test('in the survey that asks for a score, 0 is a valid answer', async () => {
  const onContinue = jest.fn();
  await renderScreen(() => <NpsQuantitativeInput onContinue={onContinue} onDone={jest.fn()} />, {
    route: Route.AppModal_NpsFeedback,
  });
  // Pressed before a score is chosen, this must do nothing. The final check on all calls would
  // show an extra entry if it did.
  await fireEvent.press(screen.getByText('Continue'));
  await fireEvent.press(screen.getByText('0'));
  await fireEvent.press(screen.getByText('Continue'));
  // Guards against a truthiness check on the score, which would treat 0 like no choice.
  expect(onContinue.mock.calls).toEqual([[0]]);
});

test('if sending a survey’s score and reason fails, the user can send them again', async () => {
  const { service, opened } = await renderScreen(
    () => <NpsFeedbackNavigator onDone={jest.fn()} />,
    {
      route: Route.AppModal_NpsFeedback,
      api: { SubmitNpsResponse: new Error('down') },
    },
  );
  await fireEvent.press(await screen.findByText('7'));
  // Choosing 10 after 7 replaces the first choice, so the requests below must contain 10.
  await fireEvent.press(screen.getByText('10'));
  await fireEvent.press(screen.getByText('Continue'));
  // The spaces around the text are intended: the expected comment is "Fewer fees", which shows
  // that it is trimmed before sending.
  await fireEvent.changeText(await screen.findByLabelText('Your reason'), ' Fewer fees ');
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(opened).toHaveLength(1));
  service.answer({ SubmitNpsResponse: {} });
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(screen.queryByLabelText('Your reason')).toBeNull());
  // The form must not stay open behind the next page. Otherwise, the user could go back and send
  // the answers again.
  expect(screen.queryByLabelText('Your reason', { includeHiddenElements: true })).toBeNull();
  const whole = { score: 10, comment: 'Fewer fees', product: 'velmor_money' };
  const sent = service.requestsOf('SubmitNpsResponse').map(({ variables }) => variables.input);
  // Both attempts must be complete, so neither the score nor the reason may be lost after the
  // failure.
  expect(sent).toMatchObject([whole, whole]);
});

// The scores sit on both sides of each limit: 9 and 8 around the first, 7 and 6 around the second.
test.each([
  [9, /a fan of/],
  [8, /^Our goal is/],
  [7, /^Our goal is/],
  [6, /^We thrive on feedback/],
])('after a score of %i, the thank-you text matches %s', async (score, text) => {
  await renderScreen(() => <NpsDone score={score} onDone={jest.fn()} />, {
    route: Route.AppModal_NpsFeedback,
  });
  // `getByText` throws if nothing matches, so it serves as the assertion.
  screen.getByText(text);
});
