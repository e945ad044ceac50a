/*
 * Tests the email sign-up screen inside a small host that plays the part of the auth context. The
 * mocked `handleSubmit` records what the screen submits, and its return value becomes the error
 * that the screen shows. The cases cover the consent to the terms, the removal of an error, and
 * the toggle that depends on the device’s biometrics.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AuthUtilsContext } from '~/components/authentication/AuthUtilsContext';
import type { AuthUtils } from '~/components/authentication/AuthUtils';
import { Route } from '~/navigation/helpers/Route';
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication.fake';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { SignupVelmorEmailScreen } from './SignupVelmorEmailScreen';

const handleSubmit = jest.fn();

/**
 * Keeps the message in state, so that setting or clearing it renders the screen again, as a plain
 * mock would not.
 */
function Host() {
  const [message, setMessage] = useState<string | null>(null);
  const utils = {
    signupVelmorErrorMessage: message,
    clearSignupVelmorErrorMessage: () => setMessage(null),
    // A refusal is simply the text that the mock returns, so a test picks the error with
    // `mockReturnValue`.
    handleSubmitSignupVelmorEmail: async (form: { email: string }) =>
      setMessage(handleSubmit(form) as string | null),
  };
  return (
    <AuthUtilsContext value={utils as unknown as AuthUtils}>
      <SignupVelmorEmailScreen />
    </AuthUtilsContext>
  );
}

const open = () => renderScreen(Host, { route: Route.Authentication_SignupEmail });
const email = () => screen.getByLabelText('Email Address');
const terms = () => screen.getByLabelText(/^I agree to the Velmor Money Terms/);
/**
 * Submits without the button, which shows that the screen itself checks the terms and doesn’t rely
 * on a disabled button.
 */
const submitByKeyboard = () => fireEvent(email(), 'submitEditing');

beforeEach(() => jest.clearAllMocks());

test('the sign-up continues only after the user has agreed to the terms', async () => {
  await open();
  await fireEvent.changeText(email(), 'ann@example.com');
  await submitByKeyboard();
  expect(handleSubmit).not.toHaveBeenCalled();
  await fireEvent.press(terms());
  await submitByKeyboard();
  expect(handleSubmit).toHaveBeenCalledWith({ email: 'ann@example.com' });
});

test.each([
  ['A user with this email already exists', 'Tap here to log in instead'],
  ['Something went wrong', 'Something went wrong'],
])('the error %p disappears when the user edits the email', async (refusal, shown) => {
  handleSubmit.mockReturnValue(refusal);
  await open();
  await fireEvent.changeText(email(), 'ann@example.com');
  await fireEvent.press(terms());
  await fireEvent.press(screen.getByLabelText('Continue'));
  // The first message contains “already exists”, so the login link takes its place. The second one
  // appears word for word.
  expect(screen.getByText(shown)).toBeVisible();
  await fireEvent.changeText(email(), 'ann@example.org');
  expect(screen.queryByText(shown)).toBeNull();
  // Proves that the screen is still there, since the error would also be missing if nothing were
  // rendered.
  expect(terms()).toBeVisible();
});

test.each([
  ['biometricStrong', 'Enable Fingerprint', 'touchIdEnabled'],
  ['none', 'Keep me signed in', 'rememberMeEnabled'],
] as const)('a device with the biometric level %p offers %p', async (level, title, flag) => {
  // Set before the screen opens, so that its first look at the device already gets this level.
  localAuthentication.script({ getEnrolledLevel: async () => level });
  await open();
  await fireEvent.press(await screen.findByText(title));
  const { touchIdEnabled, rememberMeEnabled } = getStore().getState().session;
  // The computed key replaces one of the two false values. For `none` the result is
  // `touchIdEnabled: false` and `rememberMeEnabled: true`, so the test also fails if the wrong
  // flag is switched on.
  expect({ touchIdEnabled, rememberMeEnabled }).toEqual({
    touchIdEnabled: false,
    rememberMeEnabled: false,
    [flag]: true,
  });
  expect(screen.getByRole('checkbox', { name: new RegExp(title) })).toBeChecked();
});
