/*
 * Renders both kinds of banner and finds their parts by role, text and accessibility label, then
 * presses them and counts the calls to mock handlers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BannerFixed } from './BannerFixed';
import { BannerInline } from './BannerInline';

test('a fixed banner has the role `alert`, or `button` if it can be pressed', async () => {
  const onPress = jest.fn();
  await render(
    <>
      <BannerFixed label="Balances are old" />
      <BannerFixed label="Sign in again" indicator="chevronRight" onPress={onPress} />
    </>,
  );
  // `getByRole` throws if there are several matches, so this also proves that the pressable banner
  // is not an alert.
  expect(screen.getByRole('alert')).toHaveTextContent('Balances are old');
  await fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('an inline banner reports presses on its link and on "Dismiss", but does not hide itself', async () => {
  const [dismiss, undo] = [jest.fn(), jest.fn()];
  await render(
    <BannerInline
      body="{Done:, {weight: medium}} your budget is up to date."
      icon={{ name: 'checkCircle', accessibilityLabel: 'Success' }}
      link={{ label: 'Undo', onPress: undo }}
      isDismissible
      dismissOnPress={dismiss}
    />,
  );
  // The styled part of the body, `{Done:, {weight: medium}}`, must read as plain "Done:" joined to
  // the rest.
  expect(screen.getByText('Done: your budget is up to date.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Success')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Undo'));
  await fireEvent.press(screen.getByLabelText('Dismiss message'));
  // One call each shows that neither press also triggers the other handler.
  expect([undo, dismiss].map((mock) => mock.mock.calls.length)).toEqual([1, 1]);
  // The banner is still there after "Dismiss", so removing it is up to the caller.
  expect(screen.getByText(/budget/)).toBeOnTheScreen();
});
