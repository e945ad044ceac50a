/*
 * Runs a save through `useHandleSave` for each pairing of outcome and user action. The save stays
 * pending until the user has stayed or left, and the hook must then show one toast either way but
 * close the screen only if it is still mounted.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { useHandleSave } from './useHandleSave';

test.each([
  ['succeeds', 'stays', 1],
  ['fails', 'stays', 1],
  ['succeeds', 'goes back', 0],
  ['fails', 'goes back', 0],
] as const)('a save %s while the user %s', async (outcome, user, closings) => {
  const toast = jest.spyOn(Toast, 'show').mockImplementation().mockClear();
  // Replaced once `save` runs, so that the test decides when the save ends.
  let answer = () => {};
  const save = jest.fn(
    () =>
      new Promise<void>((resolve, reject) => {
        answer = outcome === 'succeeds' ? resolve : () => reject(new Error('Offline'));
      }),
  );
  const onRequestClose = jest.fn();
  const { result, unmount } = await renderHook(() =>
    useHandleSave({
      save,
      onRequestClose,
      success: { event: 'Saved', toast: 'succeeds' },
      failure: { event: 'Failed', toast: 'fails' },
    }),
  );

  await act(async () => {
    // Both presses use the function of the same render, so a guard that only read rendered state
    // would save twice.
    result.current.handleSave();
    result.current.handleSave();
  });
  if (user === 'goes back') await unmount();
  await act(async () => answer());

  expect(save).toHaveBeenCalledTimes(1);
  expect(onRequestClose).toHaveBeenCalledTimes(closings);
  expect(toast.mock.calls).toEqual([[expect.objectContaining({ description: outcome })]]);
});
