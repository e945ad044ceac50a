/*
 * Checks the first button of the alert shown before leaving: its text, whether it saves, and that
 * it doesn't leave the screen by itself.
 */
import { showAlert } from '~/navigation/helpers/showAlert';
import { askBeforeLeaving } from './askBeforeLeaving';

jest.mock('~/navigation/helpers/showAlert');

test.each([
  [1, 0, 'Save my changes', 1],
  [1, 1, 'Return to edit goal', 0],
  [2, 1, 'Save My Changes', 1],
] as const)('version %d with %d errors: "%s" saves %d times', (version, errors, text, saves) => {
  const [onSave, onLeave] = [jest.fn(), jest.fn()];
  askBeforeLeaving({ version, numberOfErrors: errors, onSave, onLeave });
  // The last call belongs to the case at hand, even if earlier cases have called the mock too.
  const [button] = jest.mocked(showAlert).mock.lastCall![0].buttons!;
  button!.onPress?.();
  expect(button!.text).toBe(text);
  expect(onSave).toHaveBeenCalledTimes(saves);
  expect(onLeave).not.toHaveBeenCalled();
});
