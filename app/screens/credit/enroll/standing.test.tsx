/*
 * Tests how a user's standing with the credit bureau steers the enrollment, from the entry screen
 * through the migration and the security questions to the way back to the form. Most tests script
 * the server's responses through `api`, press buttons as a user would and then check texts,
 * callbacks, requests or the store. `service.answer` changes the responses while a screen is open.
 * Alerts and the navigation to the home stack are mocked, so the tests examine the arguments of
 * those calls.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Button } from '~/component-library';
import { CreditScoreEnrollNavigator } from '~/navigation/navigators/credit/CreditScoreEnrollNavigator';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import {
  setBasicCreditData,
  setVelmorCreditEnrollmentStatus,
  toggleAutoFillCreditScoreOnboarding,
} from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { useAlertErrorHandling } from '../useAlertErrorHandling';
import { CreditScoreEnrollIntroFork } from './CreditScoreEnrollIntroFork';
import { CreditScoreFeatureActivationSuccess } from './CreditScoreFeatureActivationSuccess';
import { useMigration } from './migration/useMigration';

// The mocked functions return undefined, so code that awaits them goes straight on.
jest.mock('~/navigation/helpers/navigate');
jest.mock('~/navigation/helpers/showAlert');

/**
 * Scripts the response to the synchronization with the credit bureau, which reports the user's
 * current status.
 */
const standingOf = (syncStatus: string) => ({
  SyncVelmorExperianUser: { syncVelmorExperianUser: { __typename: 'Payload', syncStatus } },
});

// `void` keeps the store from becoming the hook's return value, because Jest expects a hook to
// return nothing or a promise.
beforeAll(() => void getStore());
// Several tests count the calls of `showAlert`, so the calls of earlier tests must not remain.
beforeEach(() => jest.clearAllMocks());

test('once the user is no longer locked out of the credit report, the app offers to activate it', async () => {
  // The store still says that the user is locked out, while the synchronization below answers
  // `NotEnrolled`. The newer answer has to win.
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

test.each([
  [true, 'success'],
  [false, 'questions'],
])(
  'a user enrolled for credit scores (identity verified: %s) continues with the step "%s"',
  async (isVerified, step) => {
    setVelmorCreditEnrollmentStatus(null);
    // The three callbacks share one mock and pass their own names, so a single list shows which
    // steps were opened and how often.
    const go = jest.fn();
    const experianSubscription = {
      isEnrolledWithExperian: true,
      isVerifiedWithExperian: isVerified,
    };
    await renderScreen(
      () => (
        <CreditScoreEnrollIntroFork
          onContinue={() => go('form')}
          onQuestions={() => go('questions')}
          onSuccess={() => go('success')}
        />
      ),
      {
        route: Route.CreditScoreEnroll_IntroFork,
        api: { CreditScoreEnrollIntroFork: { viewer: { experianSubscription } } },
      },
    );
    // Compares the whole list of calls: a second step, or the same step twice, would fail the
    // test.
    await waitFor(() => expect(go.mock.calls).toEqual([[step]]));
  },
);

test('a user who is locked out of the credit report sees a phone number to call', async () => {
  // Here the store and the synchronization agree on the lockout, in contrast to the first test.
  setVelmorCreditEnrollmentStatus('LockedOut');
  await renderScreen(CreditScoreEnrollIntroFork, {
    route: Route.CreditScoreEnroll_IntroFork,
    api: {
      CreditScoreEnrollIntroFork: { viewer: { experianSubscription: {} } },
      ...standingOf('LockedOut'),
    },
  });
  await screen.findByText('We can’t access your credit score at the moment.');
  // Leaves 20 ms for outstanding responses and renders, then checks that the phone number is still
  // there and has not given way to another step.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(screen.getByText(/^Call Experian/)).toBeTruthy();
});

test('finishing the credit enrollment marks the user as verified, even if the scores fail to load', async () => {
  // Starts from a status other than the expected one, so that `Verified` at the end can only come
  // from the synchronization.
  setVelmorCreditEnrollmentStatus('Unverified');
  const onContinue = jest.fn();
  await renderScreen(() => <CreditScoreFeatureActivationSuccess onContinue={onContinue} />, {
    route: Route.CreditScoreEnroll_Success,
    api: { BasicCreditData: new Error('Out of order'), ...standingOf('Verified') },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  // The failed request for the scores must not hold the user back: `onContinue` is still called,
  // and just once.
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  // The Credit Score screen reads the status from the store, so “Continue” must update it there.
  await waitFor(() =>
    expect(getStore().getState().reports.syncCreditScoreApi.enrollmentStatus).toBe('Verified'),
  );
});

const migrated = { completeVelmorExperianMigration: {} };
/**
 * The error's name is the code that `useMigration` compares with, so this failure leads to the
 * offer to enroll again and not to the generic alert.
 */
const refusal = Object.assign(new Error('No'), { name: 'VELMOR_CREDIT_REACTIVATION_FAILED' });

/**
 * Starts a migration through a button and holds the response back until `meanwhile` has finished.
 * A test can thus check the state, or leave the screen, while the request is under way. The result
 * contains what `renderScreen` returns and the `onMigrated` mock.
 */
async function migrate(api: ApiAnswers, meanwhile = async () => {}) {
  let answer = (): void => undefined;
  // The executor of a promise runs at once, so `answer` is already the real resolver when the
  // screen is rendered.
  const isHeard = new Promise<void>((resolve) => (answer = resolve));
  let migration: Promise<void> | undefined;
  const onMigrated = jest.fn();
  const view = await renderScreen(
    () => {
      const { migrate: start } = useMigration();
      // Keeps the promise, so that the helper can wait for the end of the migration. `??=` starts
      // it only once, even after a second press.
      return <Button label="Migrate" onPress={() => void (migration ??= start(onMigrated))} />;
    },
    {
      route: Route.AppModal_ExperianVelmorCreditMigration,
      api: {
        ...api,
        CompleteVelmorExperianMigration: () =>
          isHeard.then(() => api['CompleteVelmorExperianMigration'] as object),
      },
    },
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Migrate' }));
  // The request must have been sent before `meanwhile` runs, otherwise its checks could come too
  // early.
  await waitFor(() =>
    expect(view.service.requestsOf('CompleteVelmorExperianMigration')).toHaveLength(1),
  );
  await meanwhile();
  // The state updates that follow the response happen within `act`, so they are applied before the
  // helper returns.
  await act(async () => {
    answer();
    await migration;
  });
  return { ...view, onMigrated };
}

// The columns are the outcome, the scripted responses, the alert's message, the label of its
// button and the route to which the button leads. In the second row the migration itself succeeds,
// but the failed synchronization must still lead to the generic alert.
test.each<[string, ApiAnswers, string, string, string]>([
  [
    'fails',
    { CompleteVelmorExperianMigration: new Error('Out of order') },
    "We weren't able to complete your enrollment. Please try again later.",
    'Exit',
    Route.HomeStack_Main,
  ],
  [
    'succeeds but cannot be synchronized with the credit bureau',
    { CompleteVelmorExperianMigration: migrated, SyncVelmorExperianUser: new Error('Later') },
    "We weren't able to complete your enrollment. Please try again later.",
    'Exit',
    Route.HomeStack_Main,
  ],
  [
    'is refused',
    { CompleteVelmorExperianMigration: refusal },
    "We weren't able to reactivate your enrollment, but you can re-enroll.",
    'Enroll',
    Route.AppModal_CreditScoreEnroll,
  ],
])(
  'if the user’s move to the new credit report %s, an alert offers a way to continue',
  async (_, api, message, text, route) => {
    const { opened, onMigrated } = await migrate(api);
    expect(showAlert).toHaveBeenCalledTimes(1);
    const alert = jest.mocked(showAlert).mock.lastCall![0];
    // `toMatchObject` compares the length of arrays too, so the alert must have exactly one
    // button.
    expect(alert).toMatchObject({ message, canClose: false, buttons: [{ text }] });
    // The alert is a mock, so the test calls the button's handler itself and waits until its
    // navigation is done.
    await act(async () => alert.buttons![0]!.onPress!());
    const left = jest.mocked(navigateHomeStack).mock.calls.map(([name]) => name);
    // Puts both kinds of navigation in one list. A single entry proves that the button opened the
    // expected route and no other.
    expect([...left, ...opened.map(({ name }) => name)]).toEqual([route]);
    expect(onMigrated).not.toHaveBeenCalled();
  },
);

test('once the user’s move to the new credit report succeeds, the success screen opens', async () => {
  // Without a stored score, the check for null during the request would prove nothing.
  setBasicCreditData([{ score: '700', score_date: '2026-01-01' }]);
  const { onMigrated } = await migrate(
    { CompleteVelmorExperianMigration: migrated, ...standingOf('Verified') },
    // The old score must be deleted before the response arrives, because it cannot be compared with
    // the new scores.
    async () => expect(getStore().getState().reports.basicCreditData).toBeNull(),
  );
  expect(onMigrated).toHaveBeenCalledTimes(1);
  await screen.unmount();
  // The user leaves the screen before the refusal arrives, so `useWhileMounted` has to suppress
  // the alert.
  await migrate({ CompleteVelmorExperianMigration: refusal }, () => screen.unmount());
  expect(showAlert).not.toHaveBeenCalled();
});

const phone = { supportPhoneNumber: '8005550177' };

// Each row gives the error code, the options of the hook and the label of the first button. The
// support button needs a phone number: with null in its place, “Try Again” appears. With `onBail`
// the label for `TRY_AGAIN` is “Exit”, and with `canTryAgain: false` no button is expected.
test.each([
  ['CONTACT_SUPPORT', { ...phone, onBail: jest.fn() }, '📞   Contact Support'],
  ['CONTACT_SUPPORT', { supportPhoneNumber: null }, 'Try Again'],
  ['TRY_AGAIN', { ...phone, onBail: jest.fn() }, 'Exit'],
  ['TRY_AGAIN', phone, 'Try Again'],
  ['TRY_AGAIN', { canTryAgain: false }, undefined],
])(
  'the alert for the credit enrollment error %s offers only actions that are possible (%j)',
  async (code, options, text) => {
    const { result } = await renderHook(() => useAlertErrorHandling(options));
    result.current({ code, message: 'Please check your details.' });
    const { message, buttons } = jest.mocked(showAlert).mock.lastCall![0];
    expect([message, buttons?.[0]?.text]).toEqual(['Please check your details.', text]);
    // An error without a code must show the general text, not its own message “Socket closed”.
    result.current(new Error('Socket closed'));
    expect(jest.mocked(showAlert).mock.lastCall![0].message).toBe(
      'We encountered an unexpected error.',
    );
  },
);

test('the identity check asks further questions after each set of answers, even after wrong ones', async () => {
  // Puts the question's id into the id of each choice, so “Elm” in question 1 becomes “1 Elm”. The
  // requests compared at the end thus show which question a choice belonged to.
  const question = (id: number, text: string, answers: string[]) => ({
    questionId: id,
    questionNumber: id,
    question: text,
    answerOption: answers.map((answer) => ({ answer, answerChoiceId: `${id} ${answer}` })),
  });
  // Scripts the loaded questions for a user who is enrolled but has no verification flag, which
  // `useQuestions` reads as not verified.
  const ask = (...questions: object[]) => ({
    CreditScoresQuestionScreen: {
      viewer: {
        experianSubscription: {
          isEnrolledWithExperian: true,
          velmorIdVerificationQuestions: { questions },
        },
      },
    },
  });
  const answered = (submitVelmorExperianAnswers: object) => ({
    SubmitVelmorExperianAnswers: { submitVelmorExperianAnswers },
  });
  // The follow-up question has the number “1” again but the id “3”. A choice kept from the first
  // set would therefore count as its answer.
  const { service } = await renderScreen(CreditScoreEnrollNavigator, {
    route: Route.AppModal_CreditScoreEnroll,
    params: { isEnrolled: true },
    api: {
      ...ask(question(1, 'Which street?', ['Elm', 'Oak']), question(2, 'Which car?', ['None'])),
      ...standingOf('Unverified'),
      ...answered({
        moreQuestions: true,
        questionData: [
          {
            Question: 'Which bank?',
            QuestionNumber: '1',
            QuestionId: '3',
            AnswerOption: [{ Answer: 'Harbor', AnswerChoiceId: '3 Harbor' }],
          },
        ],
      }),
    },
  });
  const press = async (text: string) => fireEvent.press(await screen.findByText(text));
  // Question 2 is still open, so this first attempt must show the banner and send nothing.
  await press('Oak');
  await press('Continue');
  await screen.findByText('Please answer all questions to continue.');
  // Replaces “Oak”; the first request below must contain “1 Elm”.
  await press('Elm');
  await press('None');
  await press('Continue');
  await screen.findByText('Which bank?');
  expect(screen.queryByText('Which car?')).toBeNull();
  // Nothing is chosen for “Which bank?” yet. The count stays at 1 only if the earlier choice for
  // number “1” is gone.
  await press('Continue');
  expect(service.requestsOf('SubmitVelmorExperianAnswers')).toHaveLength(1);

  // From here on the answers are wrong, and loading the questions again yields a different set.
  service.answer({
    ...answered({ error: 'IncorrectAnswers' }),
    ...ask(question(4, 'Which town?', ['Madison'])),
  });
  await press('Harbor');
  await press('Continue');
  // Waits for the new question, so it also proves that the set was loaded again after the wrong
  // answer.
  await press('Madison');
  expect(showAlert).toHaveBeenCalledTimes(1);

  service.answer({ ...answered({ success: true }), ...standingOf('Verified') });
  await press('Continue');
  await screen.findByText('Your credit score has been activated!');
  // Three requests are expected, one for each complete set; the two incomplete attempts must not
  // appear among them.
  expect(
    service
      .requestsOf('SubmitVelmorExperianAnswers')
      .map(({ variables }) => (variables.input as { answers: object[] }).answers),
  ).toEqual([
    [
      { questionNumber: '1', answerNumber: '1 Elm' },
      { questionNumber: '2', answerNumber: '2 None' },
    ],
    [{ questionNumber: '1', answerNumber: '3 Harbor' }],
    [{ questionNumber: '4', answerNumber: '4 Madison' }],
  ]);
});

test('a user who is locked out after answering identity questions learns when to try again', async () => {
  const questions = [
    {
      questionNumber: 1,
      questionId: 1,
      answerOption: [{ answer: 'Oak Street', answerChoiceId: 'a' }],
    },
  ];
  const { service } = await renderScreen(CreditScoreEnrollNavigator, {
    route: Route.AppModal_CreditScoreEnroll,
    params: { isEnrolled: true },
    api: {
      CreditScoresQuestionScreen: {
        viewer: {
          experianSubscription: {
            isEnrolledWithExperian: true,
            velmorIdVerificationQuestions: { questions },
          },
        },
      },
      SubmitVelmorExperianAnswers: { submitVelmorExperianAnswers: { error: 'LockedOut' } },
      ...standingOf('LockedOut'),
    },
  });
  // The only question is answered here, so Continue sends the request, which reports the lockout.
  await fireEvent.press(await screen.findByText('Oak Street'));
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toMatchObject({
    title: 'We couldn’t verify your information',
    message: expect.stringContaining('try again in 72 hours'),
  });
  // One request means that no new questions were loaded after the lockout.
  expect(service.requestsOf('CreditScoresQuestionScreen')).toHaveLength(1);
  expect(getStore().getState().reports.velmorCreditEnrollmentStatus).toBe('LockedOut');
});

test('if the identity questions cannot be loaded, an alert appears only if the user must contact support', async () => {
  // Builds a response with an error in place of questions. The code is repeated in the message, so
  // the alert's text shows which error caused it.
  const failed = (code: string) => ({
    viewer: {
      experianSubscription: {
        isEnrolledWithExperian: true,
        supportPhoneNumber: '8005550177',
        velmorIdVerificationQuestions: { error: { code, message: `Please: ${code}` } },
      },
    },
  });
  // Makes the enrollment step show its form once the questions screen has sent the user back.
  const notEnrolled = { viewer: { experianSubscription: { isEnrolledWithExperian: false } } };
  const open = (code: string) =>
    renderScreen(CreditScoreEnrollNavigator, {
      route: Route.AppModal_CreditScoreEnroll,
      params: { isEnrolled: true },
      api: { CreditScoresQuestionScreen: failed(code), EnrollScreen: notEnrolled },
    });
  // This error leads straight back to the form, without an alert.
  const { unmount } = await open('TRY_AGAIN');
  expect(await screen.findByText('Get your credit score')).toBeTruthy();
  expect(showAlert).not.toHaveBeenCalled();
  // The first screen must be gone, or its form would still be there during the second case.
  await unmount();
  await open('CONTACT_SUPPORT');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toMatchObject({
    message: 'Please: CONTACT_SUPPORT',
    buttons: [{ text: '📞   Contact Support' }],
  });
});

test('the user can go back from the identity questions only if canceling the enrollment succeeds', async () => {
  const viewer = (isEnrolledWithExperian: boolean) => ({
    viewer: { experianSubscription: { isEnrolledWithExperian } },
  });
  const { service } = await renderScreen(CreditScoreEnrollNavigator, {
    route: Route.AppModal_CreditScoreEnroll,
    params: { isEnrolled: true },
    api: {
      CreditScoresQuestionScreen: viewer(true),
      EnrollScreen: viewer(false),
      DisenrollVelmorExperianUser: new Error('Not now'),
      ...standingOf('NotEnrolled'),
    },
  });
  await screen.findByText('Help Us Confirm Your Identity');
  await fireEvent.press(screen.getByLabelText('Back button'));
  // The failed cancellation shows an alert, and the questions must still be visible after it.
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(screen.getByText('Help Us Confirm Your Identity')).toBeTruthy();

  // The same button has to work a second time, now that the server accepts the cancellation.
  service.answer({ DisenrollVelmorExperianUser: {} });
  await fireEvent.press(screen.getByLabelText('Back button'));
  expect(await screen.findByText('Get your credit score')).toBeTruthy();
});

test('going back from the identity questions shows the form with the values that the user entered', async () => {
  // Has the form filled in, because Continue is disabled while a value is empty. The test then
  // needs to change just the first name.
  toggleAutoFillCreditScoreOnboarding();
  const enrolled = { viewer: { experianSubscription: { isEnrolledWithExperian: true } } };
  // `EnrollScreen` reports an enrolled user throughout, so the test begins at the questions, and
  // going back must show the form despite that answer.
  const { service } = await renderScreen(CreditScoreEnrollNavigator, {
    route: Route.AppModal_CreditScoreEnroll,
    params: { enrollmentPath: 'MigrationFailedReEnroll' },
    api: {
      EnrollScreen: enrolled,
      CreditScoresQuestionScreen: enrolled,
      EnrollVelmorExperianUser: { enrollVelmorExperianUser: enrolled },
      DisenrollVelmorExperianUser: {},
      ...standingOf('Unverified'),
    },
  });
  const goBack = async () => {
    await screen.findByText('Help Us Confirm Your Identity');
    await fireEvent.press(screen.getByLabelText('Back button'));
  };
  await goBack();
  // Differs from the value filled in, so finding it later proves that the user's own input was
  // kept.
  await fireEvent.changeText(await screen.findByLabelText('First name'), 'Tessa');
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await goBack();
  expect(await screen.findByDisplayValue('Tessa')).toBeTruthy();
  // Each way back must cancel the enrollment on the server, hence two requests.
  expect(service.requestsOf('DisenrollVelmorExperianUser')).toHaveLength(2);
  // The store outlives the test, so the setting is switched back.
  toggleAutoFillCreditScoreOnboarding();
});
