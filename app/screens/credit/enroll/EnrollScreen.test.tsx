/*
 * Tests the enrollment form against a scripted API: double presses, the age limit, closing the
 * form early and failed identity checks. The fields are filled in automatically, so most tests
 * just press “Continue”. The helper `enroll` holds back the response of the bureau, which lets a
 * test act while the request is pending.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import {
  setVelmorCreditEnrollmentStatus,
  toggleAutoFillCreditScoreOnboarding,
} from '~/state/slices/reports/creditActions';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { EnrollScreen } from './EnrollScreen';

/**
 * Shared by all tests, which is why their calls are cleared before each one.
 */
const [onSuccess, onQuestions] = [jest.fn(), jest.fn()];

/**
 * The parameters with which the form opens its address editor. A test calls `onChange` to play the
 * part of the user there.
 */
interface AddressParams {
  value: object;
  onChange: (address: object) => void;
}

// Switches on the automatic filling once for the whole suite, since it is a toggle and a second
// call could undo it.
beforeAll(() => {
  getStore();
  toggleAutoFillCreditScoreOnboarding();
});
beforeEach(() => jest.clearAllMocks());

/**
 * Submits the form with a double press and calls `meanwhile`. Only then does the credit bureau
 * respond.
 */
async function enroll(isVerified: boolean, meanwhile = async () => {}) {
  // Does nothing until the request arrives; the handler below then replaces it with the `resolve`
  // of the pending response.
  let answer = (_: object): void => undefined;
  const view = await renderScreen(Enrolling, {
    route: Route.CreditScoreEnroll_Info,
    api: {
      EnrollVelmorExperianUser: () => new Promise<object>((resolve) => (answer = resolve)),
      SyncVelmorExperianUser: { syncVelmorExperianUser: { syncStatus: 'Verified' } },
      BasicCreditData: { viewer: null },
    },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  // Makes sure that the request is pending before the second press, so that press really falls
  // into the waiting time.
  await waitFor(() => expect(view.service.requestsOf('EnrollVelmorExperianUser')).toHaveLength(1));
  await fireEvent.press(screen.getByLabelText('Continue'));
  await meanwhile();
  const experianSubscription = {
    __typename: 'ExperianSubscription',
    isEnrolledWithExperian: true,
    isVerifiedWithExperian: isVerified,
    requiresVelmorCreditMigration: false,
    subscriptionSource: 'velmor',
  };
  const viewer = { __typename: 'User', id: '1', experianSubscription };
  await act(async () => answer({ enrollVelmorExperianUser: { __typename: 'Payload', viewer } }));
  // The sync request shows that the form has processed the response, so tests can check its
  // effects.
  await waitFor(() =>
    expect(view.service.requestsOf('SyncVelmorExperianUser')).not.toHaveLength(0),
  );
  return view;
}

const Enrolling = () => (
  <EnrollScreen
    enrollmentPath="DeepLink"
    supportPhoneNumber={null}
    {...{ onSuccess, onQuestions }}
  />
);

// Each row holds whether the identity was verified, then the expected number of calls to
// `onSuccess` and to `onQuestions`.
test.each([
  [true, 1, 0],
  [false, 0, 1],
])(
  'a double press enrolls the user for credit scores only once (identity verified: %s)',
  async (isVerified, ...calls) => {
    const { service } = await enroll(isVerified);
    await waitFor(() =>
      expect([onSuccess, onQuestions].map(({ mock }) => mock.calls.length)).toEqual(calls),
    );
    // Counted again at the end, because a second request could have been sent after the check in
    // `enroll`.
    expect(service.requestsOf('EnrollVelmorExperianUser')).toHaveLength(1);
  },
);

test('a user who turns 18 tomorrow is not enrolled at the credit bureau', async () => {
  // Months count from 0, so this is 11 April 2006 at 23:00. The filled-in birth date is
  // 1988-04-12, which makes the user 18 one hour later.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2006, 3, 11, 23).getTime());
  const { service, opened } = await renderScreen(Enrolling, {
    route: Route.CreditScoreEnroll_Info,
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() =>
    expect(opened).toMatchObject([
      { params: { message: expect.stringMatching(/18 years or older/) } },
    ]),
  );
  expect(service.requestsOf('EnrollVelmorExperianUser')).toEqual([]);
  // `clearAllMocks` resets the recorded calls but would leave the clock fixed for the tests that
  // follow.
  clock.mockRestore();
});

test('if the user closes the enrollment form early, the credit scores still load in the background', async () => {
  // Unmounts the form after the request was sent and before the response arrives.
  const { service } = await enroll(true, () => screen.unmount());
  await waitFor(() => expect(service.requestsOf('BasicCreditData')).toHaveLength(1));
  // The form is gone, so it must not navigate any more.
  expect(onSuccess).not.toHaveBeenCalled();
});

// Each row holds the end of the test name, the answer of the API, the expected alert title and the
// expected enrollment status. Only the message about too many retries leads to a lockout; an empty
// payload and another error share one alert and leave the status unset.
test.each<[string, ApiAnswers[string], string, string | undefined]>([
  ['is not found', { enrollVelmorExperianUser: {} }, 'Hmm...', undefined],
  ['cannot be checked', new Error('Out of order'), 'Hmm...', undefined],
  [
    'has failed the check too often',
    new Error('You have exceeded the number of allowed retries for authentication.'),
    'We couldn’t verify your information',
    'LockedOut',
  ],
])(
  'if the user’s identity %s, the credit enrollment form shows a message and stays open',
  async (_, answer, title, status) => {
    // The store outlives each test, so a lockout from an earlier one has to be removed.
    setVelmorCreditEnrollmentStatus(null);
    const { service, opened } = await renderScreen(Enrolling, {
      route: Route.CreditScoreEnroll_Info,
      api: { EnrollVelmorExperianUser: answer, SyncVelmorExperianUser: {} },
    });
    await fireEvent.press(screen.getByLabelText('Address'));
    await waitFor(() => expect(opened).toHaveLength(1));
    const { value, onChange } = opened[0]!.params as AddressParams;
    // Spreads `value` to keep the rest of the filled-in address and changes just the apartment,
    // which is expected as `address2` below.
    await act(async () => onChange({ ...value, aptNo: '4B' }));
    await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    await waitFor(() => expect(opened.at(-1)?.params).toMatchObject({ title }));
    expect([onSuccess, onQuestions].flatMap(({ mock }) => mock.calls)).toEqual([]);
    // Treats null and undefined alike, as both mean that no status was set.
    expect(getStore().getState().reports.velmorCreditEnrollmentStatus ?? undefined).toBe(status);
    expect(service.requestsOf('EnrollVelmorExperianUser')[0]?.variables['input']).toMatchObject({
      firstName: 'Tess',
      lastName: 'Terling',
      address1: '12 Quince St',
      address2: '4B',
      city: 'Madison',
      state: 'WI',
      zip: '53703',
      ssnFourDigits: '6789',
      dob: '1988-04-12',
      enrollmentPath: 'DeepLink',
    });
  },
);
