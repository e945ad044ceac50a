/*
 * Runs one scenario against both offer screens: a control is pressed twice, and the callback must
 * have received a single answer. The table pairs the label of a control with the answer expected
 * from it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { EnableBiometricsScreen } from './EnableBiometricsScreen';
import { EnableRememberMeScreen } from './EnableRememberMeScreen';

test.each([
  ['Stay logged in', true, EnableRememberMeScreen],
  ['No thanks', false, EnableRememberMeScreen],
  ['Use Face ID', true, EnableBiometricsScreen],
  ['Maybe later', false, EnableBiometricsScreen],
])('pressing “%s” twice answers the question only once', async (label, isWanted, Offer) => {
  const onContinue = jest.fn();
  await renderScreen(
    () => <Offer supportedAuthenticationType="Face ID" onContinue={onContinue} />,
    { route: Route.Authentication_EnableRememberMe },
  );
  const button = screen.getByRole('button', { name: label });
  await fireEvent.press(button);
  // Arrives when the screen is already busy. A second answer would make the calls `[[true],
  // [true]]` instead of `[[true]]`.
  await fireEvent.press(button);
  expect(onContinue.mock.calls).toEqual([[isWanted]]);
});
