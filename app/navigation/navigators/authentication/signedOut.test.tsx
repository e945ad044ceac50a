/*
 * Tests the signed-out part of the app from the welcome page to the call of `loginSSO`, through
 * the real pages and navigation. `open` renders the app and replaces `fetch` with a script of
 * answers, which a test can change between two steps to let a repeated attempt succeed. The hosted
 * Velmor pages are replaced with texts whose press reports a result, and `loginSSO` is a mock, so
 * its arguments are where a successful flow ends. The helpers continue from whatever page is open,
 * so their order in a test has to follow the order of the pages.
 */
import { NavigationIndependentTree } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { trackAnonymousCohort } from '~/analytics/trackAnonymousCohort';
import { NavigationContainerProvider } from '~/App/NavigationContainerProvider';
import { setSignUpAfterLogout } from '~/components/authentication/signUpAfterLogout';
import { navigationRefs, type AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { ModalContext } from '~/navigation/helpers/useCloseModal';
import { leaveEndNotice } from '~/state/slices/session/endNotice';
import { loginSSO } from '~/state/slices/session/loginSSO';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { useUserSegmentStore } from '~/state/stores/userSegment/useUserSegmentStore';
import { createStackNavigator } from '../createStackNavigator';
import { SignedOutApp } from './SignedOutApp';

// Lets a test wait until the cohort of an experiment is known, because the app reports it through
// this function.
jest.mock('~/analytics/trackAnonymousCohort', () => ({ trackAnonymousCohort: jest.fn() }));
jest.mock('~/state/slices/session/loginSSO', () => ({ loginSSO: jest.fn() }));
// Jest moves these calls above the imports. A factory may refer to a variable of this module only
// if its name starts with `mock`, and the function declarations below are hoisted, so they already
// exist when a factory runs.
jest.mock('~/screens/authentication/hostedPages/VelmorLogin', () => ({ VelmorLogin: mockLogin }));
jest.mock('~/screens/authentication/hostedPages/VelmorSignup', () => ({
  VelmorSignup: mockSignup,
}));

interface Hosted {
  email: string;
  names?: { firstName: string; lastName: string };
}

/**
 * `on` collects the callbacks, so each text can call one of them. The e-mail is part of the text,
 * which lets a test check that the page received the address that the user typed.
 */
function mockLogin({ email, ...on }: Hosted & { onLogin: () => void; onError?: () => void }) {
  return (
    <>
      <Text onPress={on.onLogin}>{`Hosted log in of ${email}`}</Text>
      <Text onPress={on.onError}>Fail to log in</Text>
    </>
  );
}
function mockSignup({ email, names, onSignupComplete }: Hosted & { onSignupComplete: () => void }) {
  return (
    <Text onPress={onSignupComplete}>
      {`Hosted sign up of ${names?.firstName} ${names?.lastName}, ${email}`}
    </Text>
  );
}

const { Navigator, Screen } = createStackNavigator();
/**
 * Looks up the root navigation at each dispatch rather than once, because the ref is empty until
 * the container has been mounted.
 */
const navigation = {
  dispatch: (action) => navigationRefs.root.current!.dispatch(action),
} as AppNavigation;
const Signed = () => <SignedOutApp navigation={navigation} />;
/**
 * The independent tree lets this container keep its own navigation state even if it is rendered
 * inside another container.
 */
const App = () => (
  <NavigationIndependentTree>
    <ModalContext value={undefined}>
      <NavigationContainerProvider>
        <Navigator>
          <Screen name={Route.Startup_App} component={Signed} />
        </Navigator>
      </NavigationContainerProvider>
    </ModalContext>
  </NavigationIndependentTree>
);

/**
 * `findByText` waits for the text to appear, so a press can directly follow a step that loads
 * something or opens another page.
 */
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/**
 * Expects the page that asks for the names to be open. A test gets there by answering the sign-up
 * questions or by calling `setSignUpAfterLogout(true)` before `open`. The terms are accepted
 * before the second 'Continue'.
 */
async function enterAnn() {
  await type('First Name', 'Ann');
  await type('Last Name', 'Lee');
  await press('Continue');
  await type('Email Address', 'ann@example.com');
  await press('I agree to the:');
  await press('Continue');
}

async function signUpAsAnn() {
  await enterAnn();
  await press('Hosted sign up of Ann Lee, ann@example.com');
}

/**
 * Opens the signed-out app. `answers` maps the last part of each request's path to a response, or
 * to the HTTP status of an error. `api` contains the responses to GraphQL queries.
 */
async function open(answers: Record<string, object | number>, api?: ApiAnswers) {
  // The mock is shared by the tests in this module. Without the reset, the checks of how often it
  // was called would count calls from earlier tests.
  jest.mocked(loginSSO).mockReset();
  await renderScreen(App, { route: Route.Startup_Splash, api });
  // Read after rendering, so that GraphQL requests still go to the `fetch` that was in place by
  // then. Reading it later would make the replacement below call itself.
  const query = globalThis.fetch;
  const sent: [path: string, body: unknown][] = [];
  globalThis.fetch = jest.fn(async (url: string, request: RequestInit = {}) => {
    const body = request.body as string | undefined;
    // GraphQL requests are recognised by the operation name in their body. They are passed on and
    // don't appear in `sent`.
    if (body?.includes('operationName')) return query(url, request);
    // For example, a path that ends in '/send-otp' is looked up and recorded as 'send-otp'.
    const path = new URL(url).pathname.split('/').at(-1)!;
    sent.push([path, body ? JSON.parse(body) : null]);
    // A path without an answer fails with the status 500. Several tests rely on this and leave out
    // the answer to a request that should fail. The answer is looked up when the request arrives,
    // so a change applies to later requests.
    const answer = answers[path] ?? 500;
    // A number becomes the status of a response with an empty object as its body. An object
    // becomes the body of a response with the status 200, even if it describes a refusal.
    const isRefused = typeof answer === 'number';
    return new Response(JSON.stringify(isRefused ? {} : answer), {
      status: isRefused ? answer : 200,
    });
  }) as typeof fetch;
  // Returns the bodies in the order in which they were sent, so index 1 is the second attempt. A
  // request without a body is listed as null.
  const sentTo = (path: string) => sent.filter(([to]) => to === path).map(([, body]) => body);
  // `answer` changes the same object that the scripted `fetch` reads. Paths that it doesn't
  // mention keep their former answers.
  return { sentTo, answer: (more: typeof answers) => Object.assign(answers, more) };
}

/**
 * Expects the welcome page, and ends by submitting the address. What opens next depends on the
 * answer to 'login-email'.
 */
async function logIn(email: string) {
  await press('Have an account? Log in');
  await type('Email Address', email);
  await press('Continue');
}

/**
 * Two pages ask for the code and differ in the label of their button, so the caller passes it.
 */
async function proveEmail(button: string) {
  await type('6-digit code', '123456');
  await press(button);
}

test('an app account and a Velmor account with the same email are linked after a correct code', async () => {
  // The status 422 stands for an address that the service refuses, which the page shows as an
  // invalid e-mail.
  const { sentTo, answer } = await open({ 'login-email': 422 });
  await logIn('ann@example');
  await screen.findByText('Email is invalid');

  // Prepares the whole way at once, with one obstacle: the status 412 for 'verify-email' makes the
  // first code count as wrong.
  answer({
    'login-email': { status: 'unlinked-velmor-account' },
    'auth-status': { status: 'ok', vaidAvailable: true },
    'send-otp': { status: 'ok', token: 'sent' },
    'verify-email': 412,
    'link-app-vlr-accounts': { status: 'linked-sso-account' },
  });
  await type('Email Address', 'ann@example.com');
  await press('Continue');
  await screen.findByText('A single account for all Velmor products!');
  await press('Continue');
  await press('Hosted log in of ann@example.com');
  await screen.findByText('One last step...');
  await proveEmail('Verify my account');
  await screen.findByText('The code you entered is not valid');
  // The hosted log-in has succeeded by now, but that alone must not sign the user in before the
  // code proves that the address is theirs.
  expect(loginSSO).not.toHaveBeenCalled();

  // The same six digits are accepted this time. Only the answer of the service has changed.
  answer({ 'verify-email': { status: 'unlinked-sso-account', token: 'proven' } });
  await proveEmail('Verify my account');
  await waitFor(() => expect(loginSSO).toHaveBeenCalledTimes(1));
  expect(jest.mocked(loginSSO).mock.calls[0]![0]).toMatchObject({
    inputtedEmail: 'ann@example.com',
    userCreated: false,
  });
  // A single entry shows that a wrong code doesn't cause another e-mail to be sent.
  expect(sentTo('send-otp')).toEqual([{ email: 'ann@example.com' }]);
  // The second attempt still uses the token from 'send-otp'. The answer to it contains another
  // token, 'proven', and that one is what the linking request has to send.
  expect(sentTo('verify-email')[1]).toEqual({ code: '123456', token: 'sent' });
  expect(sentTo('link-app-vlr-accounts')).toEqual([{ token: 'proven' }]);
  expect(getStore().getState().dismissables.ssoSuccessModal).toBe(false);
});

// Each row holds the answer to 'auth-status' and the text that follows. The second row passes that
// check, but 'send-otp' has no answer in this test and so fails with 500. That gives the same text
// as the third row, in which the check itself fails.
test.each([
  [{ status: 'ok', vaidAvailable: false }, 'Account already exists, please log in instead.'],
  [{ status: 'ok', vaidAvailable: true }, 'We couldn’t sign you in. Please try again.'],
  [500, 'We couldn’t sign you in. Please try again.'],
])(
  'if accounts with the same email can’t be linked (response %j), the user sees “%s”',
  async (status, text) => {
    await open({ 'login-email': { status: 'unlinked-velmor-account' }, 'auth-status': status });
    await logIn('ann@example.com');
    await press('Continue');
    await press('Hosted log in of ann@example.com');
    await screen.findByText(text);
    await press('OK');
    await screen.findByText('Have an account? Log in');
    // The start page is awaited first. Otherwise this check could pass before any page has
    // changed.
    expect(screen.queryByText('One last step...')).toBeNull();
  },
);

test('each refused sign-in shows the reason, which disappears when the user goes back', async () => {
  // Signing in with a password has its own request, 'login', which reports a wrong password in a
  // body with the status 200.
  const { sentTo, answer } = await open({
    'login-email': { status: 'password' },
    login: { errors: { password: 'is wrong' } },
  });
  await logIn('ann@example.com');
  await type('Password', 'first');
  const texts = [
    'Invalid email or password',
    /too many/i,
    'Unexpected error. Please try again later',
  ] as const;
  // The three refusals match `texts` by index: an error in the body, the status 429, and a
  // successful response with nothing that the app can use. The password is typed once, so the page
  // has to keep it after a refusal.
  for (const [index, refusal] of [{ errors: { password: 'is wrong' } }, 429, {}].entries()) {
    answer({ login: refusal });
    await press('Continue');
    await screen.findByText(texts[index]!);
  }
  expect(sentTo('login')).toHaveLength(3);
  expect(sentTo('login')[0]).toMatchObject({ email: 'ann@example.com', password: 'first' });

  // Going back leads to the page with the address. Continuing from there opens the password page
  // again, and the last of the three messages must be gone.
  await act(async () => navigationRefs.root.current!.goBack());
  await press('Continue');
  await screen.findByLabelText('Password');
  expect(screen.queryByText(texts[2])).toBeNull();
});

test('the app confirms a password reset only after the instructions have been sent', async () => {
  // The first answer has the status 200 although it contains an error, so the page has to read the
  // body to notice the refusal.
  const { answer, sentTo } = await open({
    'login-email': { status: 'password' },
    'forgot-password': { status: 'error', errors: { email: 'Nobody has this address' } },
  });
  await logIn('ann@example.com');
  await press('Forgot password?');
  await press('Reset Password');
  await screen.findByText('Nobody has this address');
  await press('OK');
  // Checked after the alert is closed, since that is when a premature confirmation would be
  // visible.
  expect(screen.queryByText('Password reset instructions sent')).toBeNull();

  answer({ 'forgot-password': { status: 'ok' } });
  await press('Reset Password');
  await screen.findByText('Password reset instructions sent');
  // Index 1 is the request after the refusal. The address comes from the log-in page and isn't
  // typed again.
  expect(sentTo('forgot-password')[1]).toEqual({ email: 'ann@example.com' });
});

test('a user whose session has ended sees a notice about that, but only once', async () => {
  // Has to come before `open`, because the welcome page looks for the notice when it is mounted.
  leaveEndNotice();
  await open({});
  await screen.findByText('You’ve been logged out');
  await screen.unmount();
  // Mounts the app again without leaving another notice. The first mount has used up the only one,
  // so the welcome page must appear without the alert.
  await open({});
  await screen.findByText('Have an account? Log in');
  expect(screen.queryByText('You’ve been logged out')).toBeNull();
});

test('a user with an account for all Velmor products signs in on Velmor’s own sign-in page', async () => {
  await open({ 'login-email': { status: 'velmor-account' } });
  await logIn('ann@example.com');
  // A failure on the hosted page shows an alert. After it is closed the user is still in the
  // log-in flow and can press 'Continue' to try again.
  await press('Fail to log in');
  await press('OK');
  expect(loginSSO).not.toHaveBeenCalled();
  await press('Continue');
  await press('Hosted log in of ann@example.com');
  // `mockReset` in `open` and the check above leave only the successful attempt, so the last call
  // is the one to examine.
  expect(jest.mocked(loginSSO).mock.lastCall![0]).toMatchObject({
    inputtedEmail: 'ann@example.com',
    bypassKeepSession: false,
    returnToWelcomeOnError: false,
  });
});

test('an old, unfinished sign-up continues with an emailed code, even if the first email fails', async () => {
  // 'send-otp' has no answer yet, so the first attempt to send the e-mail fails with 500.
  const { answer } = await open({ 'login-email': { status: 'legacy-onboarding' } });
  await logIn('ann@example.com');
  await screen.findByText('Unexpected error. Please try again later');
  answer({ 'send-otp': { status: 'ok', token: 'sent' } });
  // Pressing the same button again is enough. The address isn't typed a second time.
  await press('Continue');
  expect(await screen.findByText('Verify your email')).toBeTruthy();
});

test('if a new Velmor account can’t be linked to the app account, the user returns to the start screen', async () => {
  // The service already knows the names Ann and Lee and doesn't require new ones, so the test
  // continues without typing them. There is no answer for 'link-app-vlr-accounts', so a request to
  // it would fail with 500.
  const { sentTo } = await open({
    'login-email': { status: 'no-velmor-account' },
    'send-otp': { status: 'ok', token: 'sent' },
    'verify-email': {
      status: 'profile-updates-required',
      token: 'proven',
      config: { areNamesRequired: false, firstName: 'Ann', lastName: 'Lee' },
    },
    'validate-form': { status: 'ok' },
    'token-exchange': { token: 'link' },
  });
  await logIn('ann@example.com');
  await screen.findByText('Welcome to Velmor!');
  await press('Continue');
  await screen.findByText('Check your email');
  // Goes back from the code page and forward again. This sends a second e-mail, which the count
  // below confirms.
  await act(async () => navigationRefs.root.current!.goBack());
  await press('Continue');
  await screen.findByText('Check your email');
  expect(sentTo('send-otp')).toHaveLength(2);
  await proveEmail('Continue');
  await screen.findByText('Create your Velmor account');
  await press('Continue');
  await press('Hosted sign up of Ann Lee, ann@example.com');
  await screen.findByText('We couldn’t sign you in. Please try again.');
  // The token exchange has been reached with the token from the verified code, and yet the user
  // must not be signed in.
  expect(sentTo('token-exchange')).toEqual([{ token: 'proven' }]);
  expect(loginSSO).not.toHaveBeenCalled();
  await press('OK');
  expect(await screen.findByText('Have an account? Log in')).toBeTruthy();
});

test('a new account is created with the user’s final answers to the sign-up questions', async () => {
  // The slug also serves as the id and the name, so one word identifies a goal on the page, in the
  // store and in the request.
  const goals = ['savings', 'debt', 'other'].map((slug) => ({ id: slug, goalName: slug, slug }));
  const uses = ['car', 'house'].map((slug) => ({
    id: slug,
    goalName: slug,
    slug,
    parentGoalId: 'savings',
  }));
  // Only these two experiments have a cohort. For any other, the answer below is null.
  const variants: Record<string, string> = {
    'onboarding-feelings-about-finances': 'ui',
    'user-segments-onboarding': 'on',
  };
  const { sentTo } = await open(
    { 'check-signup-email': { status: 'ok' }, 'create-app-account': { status: 'ok' } },
    {
      // Builds a slug such as 'user-segments-onboarding_on', the experiment and its variant joined
      // by an underscore. The welcome page compares slugs of this form.
      DeviceCohort: ({ experimentSlug: experiment }) => {
        const variant = variants[experiment as string];
        return { deviceCohort: variant ? { slug: `${experiment as string}_${variant}` } : null };
      },
      // The same query loads both lists of goals. With the id 'savings' it returns what the
      // savings are for, and otherwise the main goals.
      OnboardingGoals: ({ id }) => ({ goals: id === 'savings' ? uses : goals }),
    },
  );
  const [feelings] = Object.keys(variants);
  // Waits for the cohort before pressing anything. While the slug is null, the welcome page leads
  // straight to the question about intents and the pages about feelings would be skipped.
  await waitFor(() =>
    expect(trackAnonymousCohort).toHaveBeenCalledWith(feelings, `${feelings}_ui`),
  );
  await press('Create account');
  // A second press removes a choice: 'Stressed' is chosen and removed again, so 'Stable' and
  // 'Confused' remain.
  await press('Stressed');
  await press('Stable');
  await press('Confused');
  await press('Stressed');
  await press('Continue');
  await screen.findByText('We empower people who feel:');
  // Goes back twice, to the welcome page. Then the test continues without choosing anything, so
  // the two feelings found below must have been remembered.
  await act(async () => navigationRefs.root.current!.goBack());
  await act(async () => navigationRefs.root.current!.goBack());
  await press('Create account');
  await press('Continue');
  await screen.findByText('We empower people who feel:');
  expect(screen.getAllByText(/^(Stressed|Stable|Confused|Confident)$/)).toHaveLength(2);
  await press('Continue');
  // 'Lower my bills' is pressed twice and so removed again, which leaves 'budget' as the only
  // intent in the request.
  for (const intent of ['Lower my bills', 'Create a budget', 'Lower my bills']) await press(intent);
  await press('Continue');
  await press('debt');
  await press('savings');
  await press('Continue');
  // Only one use of the savings can be chosen, so 'house' replaces 'car'.
  await press('car');
  await press('house');
  await press('Continue');
  // These answers to the two segment questions aren't part of the request. They end up in the user
  // segment store, as false and 'bills'.
  await press('False');
  await press('Bills/necessary expenses');
  await signUpAsAnn();
  await waitFor(() => expect(loginSSO).toHaveBeenCalledTimes(1));
  // The chosen use of the savings is sent as one more goal, after the main goals in the order in
  // which they were pressed. A single entry also shows that the account is created just once.
  expect(sentTo('create-app-account')).toEqual([
    {
      signup_intent: ['budget'],
      signup_goals: ['debt', 'savings', 'house'].map((goalId) => ({ goalId, isPrimary: false })),
    },
  ]);
  expect(jest.mocked(loginSSO).mock.calls[0]![0]).toMatchObject({
    inputtedEmail: 'ann@example.com',
    userCreated: true,
    sessionKeepingOptions: 'both',
  });
  expect(useUserSegmentStore.getState()).toEqual({
    satisfiedWithSavings: false,
    savingsObstacle: 'bills',
  });
});

test('creating an account is retried after a lost response and while the service restarts', async () => {
  // Makes the welcome page open the page for the names at once, so the sign-up questions don't
  // have to be answered.
  setSignUpAfterLogout(true);
  const { sentTo, answer } = await open({ 'check-signup-email': { status: 'ok' } });
  const reply = globalThis.fetch;
  // `pop` takes from the end, so the first creation request fails with a network error and the
  // second gets the status 503. The third finds the list empty and gets the real response.
  const losses = [
    () => new Response('', { status: 503 }),
    () => {
      throw new TypeError('Network request failed');
    },
  ];
  globalThis.fetch = jest.fn(async (...request: Parameters<typeof fetch>) => {
    // The request is passed on before its response is lost, as when a service has done its work
    // but the connection breaks. That is why lost attempts are recorded, too.
    const response = await reply(...request);
    const isCreation = (request[0] as string).endsWith('create-app-account');
    // `pop` is reached only for creation requests, so no other request uses up a loss.
    return (isCreation && losses.pop()?.()) || response;
  }) as typeof fetch;
  answer({ 'create-app-account': { status: 'ok' } });
  await signUpAsAnn();
  await waitFor(() => expect(loginSSO).toHaveBeenCalledTimes(1));
  // Two lost responses and one that arrives make three requests.
  expect(sentTo('create-app-account')).toHaveLength(3);
});

test('a sign-up skips questions that fail to load, and a failed sign-up returns to the start screen', async () => {
  const savings = { id: 'savings', goalName: 'savings', slug: 'savings' };
  // The main goals load, but the query for the uses of the savings, which has an id, fails. There
  // are no cohorts either, so neither the feelings nor the segment questions are asked.
  await open(
    { 'check-signup-email': { status: 'ok' }, 'create-app-account': 500 },
    { OnboardingGoals: ({ id }) => (id ? new Error('Down') : { goals: [savings] }) },
  );
  await press('Create account');
  // Continues from the question about intents without choosing any. After the goal 'savings', the
  // next page is the one for the names.
  await press('Continue');
  await press('savings');
  await press('Continue');
  await signUpAsAnn();
  await screen.findByText(/^We were unable to create an account/);
  await screen.findByText('Have an account? Log in');
  expect(loginSSO).not.toHaveBeenCalled();
});

describe('sign-up with an email that already has a Velmor account', () => {
  const free = { status: 'ok', vaidAvailable: true, validUsername: true };
  // Signs up with an address that belongs to a Velmor account, and logs in to that account on the
  // hosted page. `status` is the answer to the check that follows, and `creation` the answer to
  // creating the app account.
  const join = async (status: object | number, creation: object | number) => {
    setSignUpAfterLogout(true);
    const service = await open({
      'auth-status': status,
      'check-signup-email': { status: 'velmor-account' },
      'create-app-account': creation,
    });
    await enterAnn();
    await press('Continue to log in');
    await press('Hosted log in of ann@example.com');
    return service;
  };

  // Each row holds the answer to 'auth-status', the text that it leads to, the button to press
  // there and the `userCreated` value of each expected call of `loginSSO`. Only the first row gets
  // as far as agreeing to the terms, so only there is an account created.
  test.each([
    [free, 'Terms & Policies', 'I Agree', [true]],
    [{ ...free, validUsername: false }, /^It looks like your username/, 'Change my username', []],
    [{ ...free, vaidAvailable: false }, /^Account already exists/, 'OK', []],
    [500, 'We couldn’t sign you in. Please try again.', 'OK', []],
  ])(
    'if the check of an existing Velmor account returns %j, the sign-up shows the text %s',
    async (status, text, button, created) => {
      const { sentTo } = await join(status, { status: 'ok' });
      await screen.findByText(text);
      expect(sentTo('check-signup-email')).toEqual([
        { email: 'ann@example.com', firstName: 'Ann', lastName: 'Lee' },
      ]);
      await press(button);
      // In the rows with an empty list this passes at once, because nothing has been called yet.
      await waitFor(() =>
        expect(jest.mocked(loginSSO).mock.calls.map(([{ userCreated }]) => userCreated)).toEqual(
          created,
        ),
      );
      // Compares identity: only the first row contains the `free` object itself, while the others
      // contain copies or a number. In those rows the button leads back to the start page.
      if (status !== free) await screen.findByText('Have an account? Log in');
    },
  );

  test('if a sign-up with an existing Velmor account fails, the user returns to the start screen', async () => {
    // The check succeeds and the terms are shown, so the failure comes from creating the account
    // after 'I Agree'.
    await join(free, 500);
    await press('I Agree');
    await press('OK');
    expect(await screen.findByText('Have an account? Log in')).toBeTruthy();
    expect(loginSSO).not.toHaveBeenCalled();
  });
});
