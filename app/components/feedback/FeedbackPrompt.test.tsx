/*
 * Checks both ways of asking for a rating, from the tap on a face to its effects: the request to
 * the service, the modal or alert that opens, and the calls to the support chat. The support chat
 * is a fake that records its calls in one shared list, while `service` and `opened` come from each
 * test's own render.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { supportChat } from '~/platform/supportChat/supportChat.fake';
import { renderScreen } from '~/testing/renderScreen';
import { FeatureFeedbackPromptSheet } from './FeatureFeedbackPromptSheet';
import { FeedbackPrompt } from './FeedbackPrompt';

const options = {
  route: Route.Home_Dashboard,
  api: {
    SubmitFeedbackV2: {
      SubmitFeedbackV2: { __typename: 'SubmitFeedbackV2Payload', clientMutationId: null },
    },
  },
};
/**
 * Builds the recorded call that `tellSupportChat` should cause. For example, `told({ a: 'angry'
 * })` expects `updateUser` with `{ customAttributes: { a: 'angry' } }` as its one argument.
 */
const told = (customAttributes: object) => ({ method: 'updateUser', args: [{ customAttributes }] });

// Without this, the calls of one test would show up in the exact lists that the next one expects.
afterEach(() => supportChat.reset());

test('pressing “Love it” sends this feedback to the service, and asks the user to rate the app', async () => {
  const { service, opened } = await renderScreen(
    () => <FeedbackPrompt featureIdentifier="carvolin" featureName="it" />,
    options,
  );
  await fireEvent.press(screen.getByLabelText('Love it'));
  // This is the text within the screen. The alert below has a similar title, but says “the
  // feedback”.
  expect(screen.getByText('Thanks for your feedback!')).toBeTruthy();
  await waitFor(() =>
    expect(opened).toMatchObject([{ params: { title: 'Thanks for the feedback!' } }]),
  );
  expect(service.requests.map(({ variables }) => variables)).toEqual([
    { input: { emoji: 'heart_eyes', feature: 'carvolin', deviceType: 'android', message: null } },
  ]);
  // The attribute has no suffix because `carvolin` stands for the whole app in `FeedbackPrompt`.
  expect(supportChat.calls).toEqual([told({ emoji_feedback_face: 'heart_eyes' })]);
});

test('pressing “Dislike it” on a screen opens the support chat instead of sending the feedback', async () => {
  const { service } = await renderScreen(
    () => <FeedbackPrompt featureIdentifier="spending" featureName="it" />,
    options,
  );
  await fireEvent.press(screen.getByLabelText('Dislike it'));
  // The order matters: the face is stored on the user before the chat is presented.
  expect(supportChat.calls).toEqual([
    told({ emoji_feedback_face_spending: 'angry' }),
    { method: 'present', args: [] },
  ]);
  expect(service.requests).toEqual([]);
});

test('in the feedback sheet, “Like it” is sent at once, and “Neutral” first asks for the reason', async () => {
  // The mock does not remove the sheet, so the test can press a second face in it.
  const close = jest.fn();
  const { opened, service } = await renderScreen(
    () => <FeatureFeedbackPromptSheet feature="carvolin" onRequestClose={close} />,
    options,
  );
  await fireEvent.press(screen.getByLabelText('Like it'));
  await waitFor(() =>
    expect(service.requests).toMatchObject([{ variables: { input: { emoji: 'smiley' } } }]),
  );
  await fireEvent.press(screen.getByLabelText('Neutral'));
  // The array must match in length too, so this also shows that “Like it” opened no request for a
  // store rating.
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_LeaveFeedback, params: { feature: 'carvolin', emoji: 'unamused' } },
    ]),
  );
  expect(supportChat.calls).toEqual([
    told({ emoji_feedback_face_carvolin: 'smiley' }),
    told({ emoji_feedback_face_carvolin: 'unamused' }),
  ]);
  // Still the one request from “Like it”: “Neutral” added none.
  expect(service.requests).toHaveLength(1);
  expect(close).toHaveBeenCalledTimes(2);
});
