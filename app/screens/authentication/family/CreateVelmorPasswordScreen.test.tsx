/*
 * Checks when the screen asks the service for a link token and when it moves on to the Velmor
 * sign-up. The three API functions are mocked, while the real getLinkToken runs between them and
 * the screen, so the tests also cover the order of its calls. Each test presses Continue several
 * times, because what matters is the state that one attempt leaves for the next.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { exchangeToken } from '~/api/exchangeToken';
import { updateProfile } from '~/api/updateProfile';
import { validateSSOCreateAccountForm } from '~/api/validateSSOCreateAccountForm';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { CreateVelmorPasswordScreen } from './CreateVelmorPasswordScreen';

jest.mock('~/api/exchangeToken', () => ({ exchangeToken: jest.fn() }));
jest.mock('~/api/updateProfile', () => ({ updateProfile: jest.fn() }));
jest.mock('~/api/validateSSOCreateAccountForm', () => ({
  validateSSOCreateAccountForm: jest.fn(),
}));

const goToVelmorSignup = jest.fn();
const press = () => fireEvent.press(screen.getByLabelText('Continue'));

const open = (config: object) =>
  renderScreen(
    () => (
      <CreateVelmorPasswordScreen
        email="ann@example.com"
        token="verified"
        isLegacyOnboarding={false}
        profileUpdateConfig={config as never}
        goToVelmorSignup={goToVelmorSignup}
      />
    ),
    { route: Route.Authentication_CreateVelmorPassword },
  );

// clearAllMocks removes recorded calls but keeps implementations, so the default answers for
// success are set again here.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(validateSSOCreateAccountForm).mockResolvedValue({ status: 'ok' });
  jest.mocked(exchangeToken).mockResolvedValue('link');
  jest.mocked(updateProfile).mockResolvedValue('link');
});

test('a second press on “Continue” reuses the token for linking the user’s Velmor account', async () => {
  await open({ areNamesRequired: false, firstName: 'Ann', lastName: 'Lee' });
  jest.mocked(validateSSOCreateAccountForm).mockResolvedValueOnce({
    status: 'validation-error',
    message: 'Not this name',
  });
  await press();
  await screen.findByText('Not this name');
  // The name check comes first, so a refused name does not use up the token, which can be
  // exchanged only once.
  expect(exchangeToken).not.toHaveBeenCalled();

  await press();
  await waitFor(() => expect(goToVelmorSignup).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('Not this name')).toBeNull();
  await press();
  await waitFor(() => expect(goToVelmorSignup).toHaveBeenCalledTimes(2));
  // Three presses lead to one exchange: the first was refused, the second exchanged the token, and
  // the third reused the link token held by the screen.
  expect(exchangeToken).toHaveBeenCalledTimes(1);
  expect(exchangeToken).toHaveBeenCalledWith('verified', 'link');
  expect(goToVelmorSignup).toHaveBeenCalledWith({
    email: 'ann@example.com',
    firstName: 'Ann',
    lastName: 'Lee',
    linkToken: 'link',
  });
});

test('the sign-up continues only after the user has entered a valid first and last name', async () => {
  // Takes effect on the second press, because the first stops at the missing last name before any
  // request.
  jest.mocked(updateProfile).mockRejectedValueOnce(new Error('Down'));
  await open({ areNamesRequired: true, firstName: 'A.' });
  await press();
  expect(screen.getByText('Last name is required')).toBeVisible();
  await fireEvent.changeText(screen.getByLabelText('First Name'), 'Ann');
  await fireEvent.changeText(screen.getByLabelText('Last Name'), 'Lee');
  await press();
  await screen.findByText('An error occurred');
  // No link token was kept after the failure, so this press calls updateProfile again.
  await press();
  await waitFor(() => expect(goToVelmorSignup).toHaveBeenCalledTimes(1));
  expect(updateProfile).toHaveBeenLastCalledWith({
    token: 'verified',
    firstName: 'Ann',
    lastName: 'Lee',
  });
  expect(goToVelmorSignup.mock.calls[0]).toMatchObject([{ firstName: 'Ann', lastName: 'Lee' }]);

  // The service must check a changed name even if the app already has a link token.
  const answer = { status: 'validation-error', message: 'Not this name' };
  jest.mocked(validateSSOCreateAccountForm).mockResolvedValueOnce(answer);
  await fireEvent.changeText(screen.getByLabelText('First Name'), 'Admin');
  await press();
  await screen.findByText('Not this name');
  // Still one call, from the earlier success: getLinkToken checks the names before it returns the
  // held token.
  expect(goToVelmorSignup).toHaveBeenCalledTimes(1);
});
