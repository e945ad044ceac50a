/*
 * Tests the Social Security number input through a rendered screen with a real collector from
 * `useVgsCollect`: when the error appears, what the form is told and how the number is revealed. A
 * table then covers the token check.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { useVgsCollect } from './useVgsCollect';
import { isValidVgsTokenUuid } from './vaultToken';
import { VgsSsnInput } from './VgsSsnInput';

const WRONG = 'Please enter a valid Social Security Number';

test('an invalid Social Security number shows an error only once all nine digits are typed', async () => {
  const tell = jest.fn();
  const Form = () => <VgsSsnInput collector={useVgsCollect()} onStateChange={tell} />;
  await renderScreen(Form, { route: Route.VelmorLoans_Submit });
  // The first number is invalid too, but has only eight digits, so no error shows yet. The last
  // one shows that a correction removes the error.
  for (const [number, isWrong] of [
    ['666-12-345', false],
    ['666-12-3456', true],
    ['665-12-3456', false],
  ] as const) {
    await fireEvent.changeText(screen.getByLabelText('Social Security Number'), number);
    expect(screen.queryAllByText(WRONG)).toHaveLength(Number(isWrong));
  }
  // The length counts the nine digits and not the two hyphens.
  expect(tell).toHaveBeenLastCalledWith({ isValid: true, inputLength: 9 });
  const isHidden = () =>
    screen.getByLabelText('Social Security Number').props['secureTextEntry'] as boolean;
  expect(isHidden()).toBe(true);
  await fireEvent.press(screen.getByLabelText('Show SSN'));
  expect(isHidden()).toBe(false);
  await fireEvent.press(screen.getByLabelText('Hide SSN'));
  expect(isHidden()).toBe(true);
});

// Accepted is only the sandbox prefix with something after it. Values that are not strings give
// false instead of throwing.
test.each([
  ['tok_sandbox_4Hq8', true],
  ['tok_live_4Hq8', false],
  ['665-12-3456', false],
  ['665123456', false],
  [665123456, false],
  ['tok_sandbox_', false],
  [null, false],
])('the check whether %j is a token from the identity vault returns %s', (value, isAlias) => {
  expect(isValidVgsTokenUuid(value)).toBe(isAlias);
});
