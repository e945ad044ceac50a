/*
 * Tests the name step of the sign-up through its rendered fields and button, with the device's
 * known accounts mocked. The first test covers the warning about an existing account, and the
 * table covers which names are accepted and what reaches `onSubmit`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getKnownAccountsForDevice } from '~/api/getKnownAccountsForDevice';
import type { AuthUtils } from '~/components/authentication/AuthUtils';
import { AuthUtilsContext } from '~/components/authentication/AuthUtilsContext';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { TellUsAboutYourselfScreen } from './TellUsAboutYourselfScreen';

// By default the device has no known accounts, so the warning stays hidden unless a test overrides
// the result.
jest.mock('~/api/getKnownAccountsForDevice', () => ({
  getKnownAccountsForDevice: jest.fn(async () => []),
}));

const onSubmit = jest.fn();

// Clears the recorded calls of the shared `onSubmit`, but keeps the mock implementations, so the
// empty default list survives.
beforeEach(() => jest.clearAllMocks());

test('if an account was already created on this device, the user can log in or still sign up', async () => {
  // Applies to a single call, so later tests get the empty list again.
  jest.mocked(getKnownAccountsForDevice).mockResolvedValueOnce(['sam@example.com']);
  const handleStartLogin = jest.fn();
  await renderScreen(
    () => (
      <AuthUtilsContext value={{ handleStartLogin } as unknown as AuthUtils}>
        <TellUsAboutYourselfScreen onSubmit={onSubmit} />
      </AuthUtilsContext>
    ),
    { route: Route.Authentication_TellUsAboutYourself },
  );
  // Has to wait, because the accounts arrive in a promise after the first render.
  await screen.findByText(/already been created on this device \(sam@example.com\)/);
  await fireEvent.press(screen.getByText('Tap here to log in instead'));
  expect(handleStartLogin).toHaveBeenCalledTimes(1);
  // Both names are still empty here, so the press must have no effect.
  await fireEvent.press(screen.getByLabelText('Continue'));
  expect(onSubmit).not.toHaveBeenCalled();
  await fireEvent.changeText(screen.getByLabelText('First Name'), 'Ann');
  await fireEvent.changeText(screen.getByLabelText('Last Name'), 'Lee');
  await fireEvent.press(screen.getByLabelText('Continue'));
  expect(onSubmit).toHaveBeenCalledWith({
    firstName: 'Ann',
    lastName: 'Lee',
    existingAccountWarningDisplayed: true,
  });
});

// The name of two spaces counts as filled in, so Continue is enabled, but it is trimmed to nothing
// and refused as invalid.
test.each([
  ['Ann', 'O’Neil', null],
  [' Anne-Marie ', ' Lee ', null],
  ['A', 'Lee', 'First name is invalid'],
  ['Ann', 'L33', 'Last name is invalid'],
  ['  ', 'Lee', 'First name is invalid'],
])(
  'the name %p %p is accepted only if both parts are valid',
  async (firstName, lastName, problem) => {
    await renderScreen(() => <TellUsAboutYourselfScreen onSubmit={onSubmit} />, {
      route: Route.Authentication_TellUsAboutYourself,
    });
    await fireEvent.changeText(screen.getByLabelText('First Name'), firstName);
    await fireEvent.changeText(screen.getByLabelText('Last Name'), lastName);
    // Typing alone must not show an error; validation waits for Continue.
    expect(screen.queryByText(/invalid/)).toBeNull();
    await fireEvent.press(screen.getByLabelText('Continue'));
    if (problem) {
      expect(screen.getByText(problem)).toBeVisible();
      expect(onSubmit).not.toHaveBeenCalled();
    } else {
      expect(onSubmit).toHaveBeenCalledWith({
        firstName: firstName.trim(),
        lastName: lastName.trim().replace('’', "'"),
        existingAccountWarningDisplayed: false,
      });
    }
  },
);
