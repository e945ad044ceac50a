/*
 * Tests the sign-up form through its labels and texts, with the two service calls replaced by
 * mocks. One test holds the registration open to press the button again, and then lets it fail to
 * see the messages. The other follows the warning about a known account to the login. The auth
 * context holds a single function, so the form must not need more from it here.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getKnownAccountsForDevice } from '~/api/getKnownAccountsForDevice';
import { register } from '~/api/register';
import { AuthUtilsContext } from '~/components/authentication/AuthUtilsContext';
import type { AuthUtils } from '~/components/authentication/AuthUtils';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { GetStartedScreen } from './GetStartedScreen';

jest.mock('~/api/getKnownAccountsForDevice', () => ({ getKnownAccountsForDevice: jest.fn() }));
jest.mock('~/api/register', () => ({ register: jest.fn() }));

const handleStartLogin = jest.fn();

const open = () =>
  renderScreen(
    () => (
      <AuthUtilsContext value={{ handleStartLogin } as unknown as AuthUtils}>
        <GetStartedScreen />
      </AuthUtilsContext>
    ),
    { route: Route.Authentication_SignUp },
  );

const fill = async (values: Record<string, string>) => {
  // Fills one field at a time, so that the form has taken in a value before the next one arrives.
  for (const [label, value] of Object.entries(values)) {
    await fireEvent.changeText(screen.getByLabelText(label), value);
  }
};
const press = () => fireEvent.press(screen.getByLabelText('Create Account'));

/**
 * The two addresses differ on purpose, `.com` and `.con`. The form sends them anyway, and the
 * mismatch comes back as an error from the service.
 */
const PERSON = {
  'Full Name': 'Ann Lee',
  'Email Address': 'ann@example.com',
  'Confirm Email Address': 'ann@example.con',
  Password: 'secret',
};

beforeEach(() => {
  // Clears the recorded calls but keeps the mocked results, so the list of accounts is set anew
  // for the next test.
  jest.clearAllMocks();
  jest.mocked(getKnownAccountsForDevice).mockResolvedValue([]);
});

test('a double press sends the sign-up form only once, and errors from the service appear in the form', async () => {
  let refuse = (_: object): void => undefined;
  // Stores the promise’s own resolve function in `refuse`. The registration stays pending until
  // the test calls it, which leaves time for the second press.
  jest.mocked(register).mockReturnValue(new Promise((resolve) => (refuse = resolve as never)));
  await open();
  // Both values are refused: the name has angle brackets, and `secre` is with five characters one
  // short of what the meter accepts.
  await fill({ ...PERSON, 'Full Name': '<Ann>', Password: 'secre' });
  // `getByLabelText` throws if nothing matches, so this is a check without an `expect`.
  screen.getByLabelText('Password is too short');
  await press();
  expect(screen.getByText('Name may not contain any of the following: < >')).toBeVisible();
  await fill(PERSON);
  screen.getByLabelText('Password is long enough');
  await press();
  await press();
  await waitFor(() => expect(register).toHaveBeenCalledTimes(1));
  expect(register).toHaveBeenCalledWith(
    expect.objectContaining({
      name: 'Ann Lee',
      email: 'ann@example.com',
      confirmEmail: 'ann@example.con',
      password: 'secret',
      token: '',
    }),
  );
  const errors = {
    confirmEmail: 'Email addresses do not match',
    password: 'Too short',
    form: 'Please try again later',
  };
  // Settles the registration inside `act`, so that the updates it causes are applied before the
  // texts are looked up.
  await act(async () => refuse({ errors }));
  await screen.findByText('Email addresses do not match');
  expect(screen.getByText('Too short')).toBeVisible();
  expect(screen.getByText('Please try again later')).toBeVisible();
});

test('the sign-up form links to the login if an account was already created on this device', async () => {
  // Two accounts are known, but the warning names the first one.
  jest.mocked(getKnownAccountsForDevice).mockResolvedValue(['sam@example.com', 'two@example.com']);
  await open();
  await screen.findByText(/already been created on this device \(sam@example.com\)/);
  await fireEvent.press(screen.getByText('Tap here to log in instead'));
  expect(handleStartLogin).toHaveBeenCalledTimes(1);
});
