/*
 * Checks how VerifyEmail turns typed or copied digits into a call of onSubmit, and what the user
 * sees after that call fails. The component gets a Jest mock for onSubmit, so a test decides
 * whether a code is accepted by letting the mock resolve or reject. The fields are found by their
 * accessibility labels, and a simulated Android field is used where focus and the keyboard matter.
 */
import {
  closeKeyboardWithBack,
  getAndroidField,
  isKeyboardShown,
  renderEdits,
  tapButton,
} from '~/testing/androidFields';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ApiError } from '~/api/ApiError';
import { Route } from '~/navigation/helpers/Route';
import { clipboard } from '~/platform/clipboard/clipboard.fake';
import { renderScreen } from '~/testing/renderScreen';
import { VerifyEmail } from './VerifyEmail';

const onSubmit = jest.fn();

const open = () =>
  renderScreen(
    () => (
      <VerifyEmail
        email="ann@example.com"
        token="first"
        heading="Check your email"
        buttonText="Continue"
        onSubmit={onSubmit}
      />
    ),
    { route: Route.Authentication_VerifyEmailSSO },
  );

const field = () => screen.getByLabelText('6-digit code');
const enter = async (code: string) => {
  await fireEvent.changeText(field(), code);
  await fireEvent.press(screen.getByLabelText('Continue'));
};

// After mockReset the mock returns undefined, which the component treats as an accepted code
// unless a test sets a rejection.
beforeEach(() => onSubmit.mockReset());
afterEach(() => {
  jest.useRealTimers();
  clipboard.reset();
});

test('screen readers can find the hidden field for the code from the email', async () => {
  await open();
  const { style, autoFocus } = field().props;
  // iOS leaves fully transparent views out of accessibility, so the opacity may be low but not
  // zero.
  expect(StyleSheet.flatten(style).opacity).toBeGreaterThan(0);
  expect(autoFocus).toBe(true);
});

test('exactly six digits are sent as the code from the email, even if the user pastes more', async () => {
  await open();
  await enter('12345');
  expect(onSubmit).not.toHaveBeenCalled();
  // Without the spaces this is 1234567, and the seventh digit is dropped.
  await enter('123 456 7');
  expect(onSubmit).toHaveBeenCalledWith({ code: '123456', token: 'first' });
});

test('a press on Continue sends the whole code, even if React has not rendered the last digit', async () => {
  await open();
  await fireEvent.changeText(field(), '12345');
  const button = screen.getByLabelText('Continue').props;
  await act(() => {
    field().props.onChangeText('123456');
    button.onClick({ nativeEvent: {} });
  });
  expect(onSubmit).toHaveBeenCalledWith({ code: '123456', token: 'first' });
});

test.each([
  [new ApiError(412, null), 'The code you entered is not valid'],
  [new ApiError(500, null), 'Something went wrong'],
  [new TypeError('Network request failed'), 'Something went wrong'],
])(
  'if checking the code from the email fails with %p, the user can enter another one',
  async (failure, message) => {
    // Only the first call rejects, so the second code, 222222, is accepted.
    onSubmit.mockRejectedValueOnce(failure);
    await open();
    await enter('111111');
    expect(screen.getByText(message)).toBeVisible();
    expect(field().props.value).toBe('');
    // The failure has emptied the field, so this press has no six digits to send and the number of
    // calls stays at one.
    await fireEvent.press(screen.getByLabelText('Continue'));
    expect(onSubmit).toHaveBeenCalledTimes(1);
    await enter('222222');
    expect(onSubmit).toHaveBeenLastCalledWith({ code: '222222', token: 'first' });
    expect(field().props.value).toBe('');
    expect(screen.queryByText(message)).toBeNull();
  },
);

test('after a wrong code, the keyboard opens, even if the user has closed it with the Back button', async () => {
  onSubmit.mockRejectedValueOnce(new ApiError(412, null));
  await open();
  getAndroidField(field()).type('111111');
  // On Android, Back hides the keyboard but leaves the field focused, so focusing it again is not
  // enough to bring the keyboard back.
  closeKeyboardWithBack();
  tapButton(screen.getByLabelText('Continue'));
  await renderEdits();
  expect(String(getAndroidField(field()))).toBe('|');
  expect(isKeyboardShown()).toBe(true);
});

test('the app fills in a copied code only once, so it never replaces a code that the user typed', async () => {
  // The fake timers must be in place before the screen opens, because the clipboard is polled with
  // setInterval from an effect.
  jest.useFakeTimers();
  await open();
  const hold = async (text: string) => {
    clipboard.script({ getString: async () => text });
    // 300 ms is longer than the 250 ms interval in useClipboardCode, so at least one read happens
    // per call.
    await act(() => jest.advanceTimersByTimeAsync(300));
  };
  await hold('111111');
  expect(field().props.value).toBe('111111');
  // The user types `222222` after the outdated code. The second digit arrives before React has
  // removed that code from the field.
  await fireEvent.changeText(field(), '1111112');
  await fireEvent.changeText(field(), '11111122');
  await fireEvent.changeText(field(), '222222');
  // An empty read does not make the app forget 111111, so the next read of that code counts as a
  // repeat and is ignored.
  await hold('');
  await hold('111111');
  expect(field().props.value).toBe('222222');
});
