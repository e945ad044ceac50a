/*
 * Tests the phone number flow through rendered screens: on its own, inside the AI Companion setup,
 * inside onboarding, and in the related AI agent screens. Most tests follow one pattern: render
 * with prepared API answers, act as the user, replace an answer through `service.answer`, and try
 * again. The helpers at the top cover the steps that several tests share, such as typing a code
 * and accepting the terms. Assertions look at visible text, at callbacks and at the recorded
 * requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { AgentPhoneNumberOnboardingNavigator } from '~/navigation/navigators/agent/AgentPhoneNumberOnboardingNavigator';
import { OnboardingNavigator } from '~/navigation/navigators/onboarding/OnboardingNavigator';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { AgentPhoneNumberCollection } from '../activation/AgentPhoneNumberCollection';
import { AgentPhoneNumberConfirm } from '../activation/AgentPhoneNumberConfirm';
import { ChatBotOnboarding } from '../companion/ChatBotOnboarding';
import { PhoneNumberVerification } from './PhoneNumberVerification';

const SENT = {
  verifyPhoneNumberAttempt: {
    __typename: 'VerifyPhoneNumberAttemptPayload',
    clientMutationId: null,
  },
};
/**
 * The number is stored with its country code, while the screens show it as `(212) 555-0123` or
 * similar, so the tests match it with patterns.
 */
const viewer = {
  __typename: 'User',
  id: 'u',
  mobile_phone_number: '+12125550123',
  didVerifyMobilePhone: true,
};
const ACCEPTED = {
  verifyPhoneNumberConfirm: { __typename: 'VerifyPhoneNumberConfirmPayload', viewer },
};
/**
 * Sets `name` on a plain error, because the tests tell the kinds of API failure apart by that
 * name.
 */
const failure = (name: string) => Object.assign(new Error('No'), { name });

/**
 * Renders the flow with an unverified number and a working code request. `props` is spread last,
 * so a test can override the defaults.
 */
const open = (props: Partial<ComponentProps<typeof PhoneNumberVerification>>) =>
  renderScreen(
    () => (
      <PhoneNumberVerification mobilePhoneNumberVerified={false} onContinue={() => {}} {...props} />
    ),
    { route: Route.AppModal_ChatBotOnboarding, api: { VerifyPhoneNumberAttempt: SENT } },
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Waits for the field, because the code form appears after the asynchronous request for a code has
 * finished.
 */
const typeCode = async (code: string) =>
  fireEvent.changeText(await screen.findByLabelText('Verification Code'), code);

/**
 * Ticks the boxes, scrolls down and accepts. It also checks on the way that ticking the boxes is
 * not enough.
 */
async function acceptTerms() {
  for (const box of await screen.findAllByRole('checkbox')) await fireEvent.press(box);
  // Takes the last scroll view in the tree, since a navigator may keep earlier screens mounted.
  const scroll = screen.container.queryAll(({ type }) => type === 'RCTScrollView').at(-1);
  // Tests have no real layout, so the sizes are sent by hand: 900 points of content in a view of
  // 500 leave 400 to scroll.
  await fireEvent(scroll!, 'layout', { nativeEvent: { layout: { height: 500 } } });
  await fireEvent(scroll!, 'contentSizeChange', 300, 900);
  // Both boxes are ticked by now, so the missing scroll is what still blocks the button.
  expect(screen.getByRole('button', { name: 'Accept Terms' })).toBeDisabled();

  // 380 is 20 points short of the end at 400, so this also checks that nearly reaching the bottom
  // counts.
  await fireEvent.scroll(scroll!, { nativeEvent: { contentOffset: { y: 380 } } });
  await press('Accept Terms');
}

// Dismisses toasts after each test, so that one test's message cannot be found by the next. `act`
// lets the resulting updates finish.
afterEach(() => act(() => Toast.dismissAll()));

test('while the keyboard is visible, the footer does not cover the phone number field', async () => {
  // Has to be in place before rendering, so that the screen sees a visible keyboard from the
  // start.
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  await open({});
  const [scroll] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  expect(scroll).toHaveStyle({ marginBottom: 96 });
  // Gives `isVisible` its real behaviour back for the tests that follow.
  jest.mocked(Keyboard.isVisible).mockRestore();
});

test('a new phone number requires a code, even if the previous number was verified', async () => {
  const onContinue = jest.fn();
  const { service } = await open({
    mobilePhoneNumber: '+12125550123',
    mobilePhoneNumberVerified: true,
    onContinue,
  });
  // Lets the first request for a code fail, so that the test also covers a retry from the input
  // form.
  service.answer({ VerifyPhoneNumberAttempt: failure('PHONE_NUMBER_VERIFICATION_THROTTLED') });
  await fireEvent.press(screen.getByText('I need to update my number'));
  await fireEvent.changeText(screen.getByLabelText('Phone Number'), '2125550199');
  await press('Continue');
  await screen.findByText(/We ran into an issue verifying your phone number/);
  // The form is still open after the failure, with the title for a user who already has a number.
  expect(screen.getByText('Update your phone number')).toBeTruthy();

  // The typed number is still in the field, so pressing the button again is enough.
  service.answer({ VerifyPhoneNumberAttempt: SENT, VerifyPhoneNumberConfirm: ACCEPTED });
  await press('Continue');
  await typeCode('1111');
  await acceptTerms();
  // The old number ends in 0123, so this pattern proves that the new one was passed on.
  expect(onContinue).toHaveBeenCalledWith(expect.stringMatching(/0199$/));
});

test('if checking a code fails, the message says why, and the user can try again', async () => {
  const { service } = await open({ mobilePhoneNumber: '+12125550123' });
  await press('Continue');

  // Typing the fourth digit submits the code, which is why no button is pressed after `typeCode`
  // here.
  service.answer({ VerifyPhoneNumberConfirm: failure('PHONE_NUMBER_VERIFICATION_INVALID') });
  await typeCode('1111');
  await screen.findByText('This verification code is invalid.');

  service.answer({ VerifyPhoneNumberConfirm: failure('PHONE_NUMBER_VERIFICATION_THROTTLED') });
  // The field already holds 1111, so typing it again would change nothing. Shortening it to three
  // digits first makes the code complete a second time.
  await typeCode('111');
  await typeCode('1111');
  await screen.findByText('Too many wrong codes. Please ask for a new one.');

  // Stands for failures without a message of their own, which get the general text.
  service.answer({ VerifyPhoneNumberConfirm: failure('INTERNAL_SERVER_ERROR') });
  await typeCode('0222');
  await screen.findByText('We couldn’t check your code. Please try again.');
  // Asking for a new code must also remove the message about the previous one.
  await fireEvent.press(screen.getByText(/^Didn't receive a code/));
  expect(screen.queryByText(/^We couldn’t check/)).toBeNull();

  service.answer({ VerifyPhoneNumberConfirm: ACCEPTED });
  // The field still holds 0222 and does not change, so this time the button submits it.
  await press('Continue');
  await screen.findByText('Accept the terms & conditions');
  // One request comes from confirming the number and one from the resend link.
  expect(service.requestsOf('VerifyPhoneNumberAttempt')).toHaveLength(2);
  // 111 is missing from the list because an incomplete code is not submitted. The leading zero of
  // 0222 shows that the code is sent as text.
  expect(service.requestsOf('VerifyPhoneNumberConfirm')).toMatchObject(
    ['1111', '1111', '0222', '0222'].map((code) => ({ variables: { input: { code } } })),
  );
});

test('a verified number needs no code, but the user must read and accept the terms', async () => {
  const onContinue = jest.fn();
  const { service } = await open({
    mobilePhoneNumber: '+12125550123',
    mobilePhoneNumberVerified: true,
    onContinue,
  });
  await press('Continue');
  await acceptTerms();
  // The callback receives the display form; the dot in the pattern accepts whichever character
  // separates the last two groups.
  await waitFor(() =>
    expect(onContinue).toHaveBeenCalledWith(expect.stringMatching(/^\(212\) 555.0123$/)),
  );
  // Neither a code request nor any other API call was made on this path.
  expect(service.requests).toEqual([]);
  // The button works again after `onContinue` has finished, so that the user can retry after a
  // failure.
  await press('Accept Terms');
  expect(onContinue).toHaveBeenCalledTimes(2);
});

describe('setting up the AI Companion from a link', () => {
  // Wraps a result in the shape of the enrolment answer, for use in the initial answers or in
  // `service.answer`.
  const enrolled = (chatBotEnrollUser: object) => ({ ChatBotEnrollUser: { chatBotEnrollUser } });
  // Shared by the tests in this block, so `openCompanion` clears its recorded calls first.
  const onRequestClose = jest.fn();
  // Goes from opening the AI Companion to accepting the terms, so it returns once the enrolment
  // has been triggered. `answer` is spread after the viewer and supplies the enrolment result.
  const openCompanion = async (answer: object, skipIntro = false) => {
    onRequestClose.mockClear();
    const view = await renderScreen(
      () => <ChatBotOnboarding channelName="spring_mail" {...{ skipIntro, onRequestClose }} />,
      {
        route: Route.AppModal_ChatBotOnboarding,
        api: { ChatBotOnboarding: { viewer }, ...answer },
      },
    );
    if (!skipIntro) await press('Get Started');
    // The viewer's number is verified, so the flow goes from this confirmation straight to the
    // terms.
    await screen.findByText(/^\(212\) 555.0123$/);
    await press('Continue');
    await acceptTerms();
    return view;
  };
  afterEach(() => externalLinks.reset());

  test('if the setup of the AI Companion fails, the user can try again', async () => {
    // Logs a user in, because the store is later checked for the id of the enrolled user.
    getStore().dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 's', userId: 7 } });
    const { service, opened } = await openCompanion({ ChatBotEnrollUser: new Error('down') });
    // `opened` records what was opened over the screen, here the alert about the failed enrolment.
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]!.params).toMatchObject({ title: 'Enrollment failed' });
    service.answer(enrolled({ result: 'Enrolled' }));
    // The terms are still on screen with both boxes ticked, so one press is enough to retry.
    await press('Accept Terms');
    await screen.findByText('Your AI financial assistant is set up');
    // The session holds the number 7, but the enrolled id is kept as a string.
    expect(getStore().getState().chatBot.enrolledUserId).toBe('7');
    // Index 1 is the retry, which must still carry the channel and the phone number.
    expect(service.requestsOf('ChatBotEnrollUser')[1]?.variables['input']).toMatchObject({
      channelName: 'spring_mail',
      entryPoint: 'deep_link',
      mobilePhoneNumber: expect.stringMatching(/0123$/),
    });

    // Makes opening the messaging app fail. The modal must then stay open and show a second alert,
    // so that the user is not left without a way on.
    externalLinks.script({ openUrl: () => Promise.reject(new Error('No such app')) });
    await press('Open Messaging App');
    await waitFor(() => expect(opened).toHaveLength(2));
    expect(onRequestClose).not.toHaveBeenCalled();
    // Restores the fake's normal behaviour, after which the same button succeeds and closes the
    // modal.
    externalLinks.reset();
    await press('Open Messaging App');
    await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  });

  test('the user must enter a code if the phone number is not verified', async () => {
    // Differs from `viewer` in the flag alone, so the flag is what brings up the code form.
    const unconfirmed = { ...viewer, didVerifyMobilePhone: false };
    await renderScreen(
      () => <ChatBotOnboarding channelName="mail" skipIntro onRequestClose={onRequestClose} />,
      {
        route: Route.AppModal_ChatBotOnboarding,
        api: { ChatBotOnboarding: { viewer: unconfirmed }, VerifyPhoneNumberAttempt: SENT },
      },
    );
    await screen.findByText(/0123$/);
    await press('Continue');
    await screen.findByLabelText('Verification Code');
  });

  test('a user who cannot get the AI Companion sees the reason, even if the introduction was skipped', async () => {
    // The refusal is a normal answer with a reason, not an error, so the screen shows that reason
    // instead of offering a retry.
    const refusal = { result: 'UnsupportedCarrier', message: 'Your carrier can’t.' };
    await openCompanion(enrolled(refusal), true);
    await screen.findByText('Your carrier can’t.');
    expect(screen.getByText('We appreciate your interest')).toBeTruthy();
    await press('Done');
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  });
});

// Each row pairs an enrolment result with text from the screen that follows. In both cases the
// onboarding step must end up completed.
test.each([
  ['UnsupportedCarrier', /your mobile carrier doesn’t support/],
  ['Enrolled', /the final prompt we sent to your text messages/],
])(
  'after the AI Companion setup returns "%s", onboarding shows a message about that result',
  async (result, text) => {
    jest.spyOn(console, 'warn').mockImplementation();
    // Separates the chatbot step and the final step from the rest. With the others marked as
    // completed, the chatbot step is the one left to do.
    const { chatbotBetaInitial, complete, ...others } = OnboardingStep;
    getStore();
    enterOnboarding({
      reason: 'test',
      hasMasterAccountsLinked: true,
      shouldResume: true,
      completedSteps: Object.values(others),
    });
    const { service, opened } = await renderScreen(OnboardingNavigator, {
      route: Route.HomeOrOnboarding_Onboarding,
      api: {
        ChatbotBetaAndroid: {
          viewer: { experiment: { slug: 'onboarding-chatbot-beta-android_accounts' } },
        },
        VerifyPhoneNumberAttempt: SENT,
        VerifyPhoneNumberConfirm: ACCEPTED,
        ChatBotEnrollUser: new Error('down'),
      },
    });
    // Starting the whole onboarding can be slow, so this wait allows 30 seconds and the test as a
    // whole 60.
    await fireEvent.press(
      await screen.findByText('Activate AI Companion', {}, { timeout: 30_000 }),
    );
    // No number is known here, so the flow starts with the input form and not with the
    // confirmation.
    await fireEvent.changeText(await screen.findByLabelText('Phone Number'), '2125550199');
    await press('Continue');
    await typeCode('1111');
    await acceptTerms();
    // The first enrolment fails on purpose; the result of this row is returned on the second try.
    await waitFor(() => expect(opened).toHaveLength(1));

    service.answer({ ChatBotEnrollUser: { chatBotEnrollUser: { result } } });
    await press('Accept Terms');
    await screen.findByText(text);
    expect(service.requestsOf('ChatBotEnrollUser')[1]?.variables['input']).toMatchObject({
      mobilePhoneNumber: expect.stringMatching(/0199$/),
      entryPoint: 'new_user_onboarding',
    });
    await press('Continue');
    // The last completed step must be the chatbot step, even for an unsupported carrier, so a
    // refusal does not hold up onboarding.
    await waitFor(() =>
      expect(getStore().getState().onboarding.completedOnboardingSteps.at(-1)).toBe(
        chatbotBetaInitial,
      ),
    );
  },
  60_000,
);

test('the verification code is sent to the phone number that the user typed, not to the stored one', async () => {
  const [setPhoneNumber, onContinue] = [jest.fn(), jest.fn()];
  const { service } = await renderScreen(
    () => (
      <AgentPhoneNumberCollection
        phoneNumber="+12125550123"
        onActivateLater={jest.fn()}
        {...{ setPhoneNumber, onContinue }}
      />
    ),
    {
      route: Route.AgentPhoneNumberOnboarding_ConfirmCode,
      api: { VerifyPhoneNumberAttempt: new Error('down') },
    },
  );
  // Differs from the stored number in its last digits, so the checks below can tell which one was
  // used.
  await fireEvent.changeText(screen.getByLabelText('Phone Number'), '2125550199');
  await press('Continue');
  await screen.findByText('We couldn’t send a code. Please try again.');
  service.answer({ VerifyPhoneNumberAttempt: SENT });
  await press('Continue');
  // Exactly one call: the failed first attempt must not move the user on.
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  expect(screen.queryByText(/^We couldn’t send/)).toBeNull();
  const typed = expect.stringMatching(/0199$/);
  expect(setPhoneNumber).toHaveBeenLastCalledWith(typed);
  // The second request is the successful one, and it must carry the typed number.
  expect(service.requestsOf('VerifyPhoneNumberAttempt')[1]?.variables['input']).toMatchObject({
    phoneNumber: typed,
  });
});

test('if activating the AI agent fails after a valid code, the next attempt needs no code', async () => {
  const [onSuccess, onIneligible] = [jest.fn(), jest.fn()];
  const { service } = await renderScreen(
    () => (
      <AgentPhoneNumberConfirm
        phoneNumber="+12125550123"
        onActivateLater={jest.fn()}
        {...{ onSuccess, onIneligible }}
      />
    ),
    {
      route: Route.AgentPhoneNumberOnboarding_ConfirmCode,
      api: {
        VerifyPhoneNumberAttempt: SENT,
        VerifyPhoneNumberConfirm: failure('PHONE_NUMBER_VERIFICATION_INVALID'),
        AiAgentEnrollUser: new Error('down'),
      },
    },
  );
  await fireEvent.changeText(screen.getByPlaceholderText('XXXX'), '0420');
  await press('Continue');
  await screen.findByText('This verification code is invalid.');
  // A new code makes the old error pointless, so the message has to disappear.
  await fireEvent.press(screen.getByText('Resend code'));
  await screen.findByText('We sent you a new code.');
  expect(screen.queryByText('This verification code is invalid.')).toBeNull();

  // From here the code is accepted, while the enrolment that follows it still fails.
  service.answer({ VerifyPhoneNumberConfirm: ACCEPTED });
  await press('Continue');
  await screen.findByText('Enrollment failed');
  // The resend link is gone because the number now counts as verified and no code is needed.
  expect(screen.queryByText('Resend code')).toBeNull();

  const enrolled = (aiAgentEnrollUser: object) => ({ AiAgentEnrollUser: { aiAgentEnrollUser } });
  // The answer's `message` reaches the callback as `reason`.
  service.answer(enrolled({ result: 'NotEligible', message: 'Not in your state' }));
  await press('Continue');
  await waitFor(() =>
    expect(onIneligible).toHaveBeenCalledWith({
      reason: 'Not in your state',
      result: 'NotEligible',
    }),
  );
  expect(onSuccess).not.toHaveBeenCalled();
  // A user who is already set up counts as a success, not as an error.
  service.answer(enrolled({ result: 'AlreadyOnboarded' }));
  await press('Continue');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  // One request for the rejected code and one for the accepted code. The later enrolment attempts
  // added none.
  expect(service.requestsOf('VerifyPhoneNumberConfirm')).toHaveLength(2);
});

// The two numbers are the expected calls of `onContinue` and `onActivateLater`. During onboarding
// both ways end in one `onActivateLater` call; outside it, an activation calls `onContinue` once
// and postponing calls neither.
test.each([
  ['an activation', true, 0, 1],
  ['an activation', false, 1, 0],
  ['a postponed activation', true, 0, 1],
  ['a postponed activation', false, 0, 0],
])(
  'a double press never reports %s of the AI agent twice (during onboarding: %s)',
  async (way, isOnboardingContext, ...calls) => {
    const [onContinue, onActivateLater] = [jest.fn(), jest.fn()];
    await renderScreen(
      () => (
        <AgentPhoneNumberOnboardingNavigator
          phoneNumber="2125550123"
          {...{ isOnboardingContext, onContinue, onActivateLater }}
        />
      ),
      {
        route: Route.AppModal_AgentPhoneNumberOnboarding,
        api: {
          VerifyPhoneNumberAttempt: SENT,
          VerifyPhoneNumberConfirm: ACCEPTED,
          AiAgentEnrollUser: { aiAgentEnrollUser: { result: 'Success' } },
        },
      },
    );
    // Compares with the text from the table, so rewording a row there also requires a change here.
    if (way === 'an activation') {
      await press('Continue');
      await fireEvent.changeText(await screen.findByPlaceholderText('XXXX'), '1234');
      await press('Continue');
      await screen.findByText(/^You’ve successfully activated/);
      // The user cannot go back to the field for the code, because each code works only once.
      expect(screen.queryByPlaceholderText('XXXX', { includeHiddenElements: true })).toBeNull();
      // The two presses follow each other directly, and the second must not be reported.
      await press('Continue');
      await press('Continue');
    } else {
      await fireEvent.press(screen.getByText('Activate later'));
      await fireEvent.press(screen.getByText('Activate later'));
    }
    // Turns the mocks into their call counts, such as `[0, 1]`, in the order of the table's last
    // two columns.
    expect([onContinue, onActivateLater].map(({ mock }) => mock.calls.length)).toEqual(calls);
  },
);
