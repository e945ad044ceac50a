import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from '~/component-library';
import { CreditScoreEnrollNavigator } from '~/navigation/navigators/credit/CreditScoreEnrollNavigator';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditScoreEnrollIntroFork } from './CreditScoreEnrollIntroFork';
import { CreditScoreFeatureActivationSuccess } from './CreditScoreFeatureActivationSuccess';
import { useMigration } from './migration/useMigration';

jest.mock('~/navigation/helpers/showAlert');

const standingOf = (syncStatus: string) => ({
  SyncVelmorExperianUser: { syncVelmorExperianUser: { __typename: 'Payload', syncStatus } },
});

beforeAll(() => void getStore());
beforeEach(() => jest.clearAllMocks());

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

test('as long as the lock lasts there is no intro, but the number to call', async () => {
  setVelmorCreditEnrollmentStatus('LockedOut');
  await renderScreen(CreditScoreEnrollIntroFork, {
    route: Route.CreditScoreEnroll_IntroFork,
    api: {
      CreditScoreEnrollIntroFork: { viewer: { experianSubscription: {} } },
      ...standingOf('LockedOut'),
    },
  });
  await screen.findByText('We can’t access your credit score at the moment.');
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(screen.getByText(/^Call Experian/)).toBeTruthy();
});

test('whoever goes on from the activation counts as verified, even if its answer was lost', async () => {
  setVelmorCreditEnrollmentStatus('Unverified');
  const onContinue = jest.fn();
  await renderScreen(() => <CreditScoreFeatureActivationSuccess onContinue={onContinue} />, {
    route: Route.CreditScoreEnroll_Success,
    api: { BasicCreditData: new Error('Out of order'), ...standingOf('Verified') },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  // "Credit Score" goes by this one.
  await waitFor(() =>
    expect(getStore().getState().reports.syncCreditScoreApi.enrollmentStatus).toBe('Verified'),
  );
});

test.each([
  ['says so', async () => {}, 1],
  ['leaves alone who has gone elsewhere meanwhile', () => screen.unmount(), 0],
])('a migration that fails %s', async (_, meanwhile, alerts) => {
  let fail = (_error: Error): void => undefined;
  let migration: Promise<void> | undefined;
  const { service } = await renderScreen(
    () => {
      const { migrate } = useMigration();
      return <Button label="Migrate" onPress={() => void (migration = migrate(jest.fn()))} />;
    },
    {
      route: Route.AppModal_ExperianVelmorCreditMigration,
      api: { CompleteVelmorExperianMigration: () => new Promise((resolve) => (fail = resolve)) },
    },
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Migrate' }));
  await waitFor(() =>
    expect(service.requestsOf('CompleteVelmorExperianMigration')).toHaveLength(1),
  );
  await meanwhile();
  await act(async () => {
    fail(new Error('Out of order'));
    await migration;
  });
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

test('questions are answered set by set, and a refused set is followed by a new one', async () => {
  const question = (id: number, text: string, answers: string[]) => ({
    questionId: id,
    questionNumber: id,
    question: text,
    answerOption: answers.map((answer) => ({ answer, answerChoiceId: `${id} ${answer}` })),
  });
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
  await press('Oak');
  await press('Continue');
  await screen.findByText('Please answer all questions to continue.');
  await press('Elm');
  await press('None');
  await press('Continue');
  await screen.findByText('Which bank?');
  expect(screen.queryByText('Which car?')).toBeNull();
  await press('Continue');
  expect(service.requestsOf('SubmitVelmorExperianAnswers')).toHaveLength(1);

  service.answer({
    ...answered({ error: 'IncorrectAnswers' }),
    ...ask(question(4, 'Which town?', ['Madison'])),
  });
  await press('Harbor');
  await press('Continue');
  await press('Madison');
  expect(showAlert).toHaveBeenCalledTimes(1);

  service.answer({ ...answered({ success: true }), ...standingOf('Verified') });
  await press('Continue');
  await screen.findByText('Your credit score has been activated!');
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

test('who is locked out by the answers is told when to try again, and asked nothing more', async () => {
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
  await fireEvent.press(await screen.findByText('Oak Street'));
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toMatchObject({
    title: 'We couldn’t verify your information',
    message: expect.stringContaining('try again in 72 hours'),
  });
  expect(service.requestsOf('CreditScoresQuestionScreen')).toHaveLength(1);
  expect(getStore().getState().reports.velmorCreditEnrollmentStatus).toBe('LockedOut');
});

test('the way back from the questions leads to the form once the enrolment is undone', async () => {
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
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(screen.getByText('Help Us Confirm Your Identity')).toBeTruthy();

  service.answer({ DisenrollVelmorExperianUser: {} });
  await fireEvent.press(screen.getByLabelText('Back button'));
  expect(await screen.findByText('Get your credit score')).toBeTruthy();
});
