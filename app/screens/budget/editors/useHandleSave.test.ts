/*
 * Checks that two quick presses of Save lead to one save, one close and one message, whether
 * saving works or not. The test controls when the save ends, so both presses happen while it is
 * still running.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { maybePromptForReviewClick } from '~/state/slices/nativeReview/maybePromptForReviewClick';
import { useHandleSave } from './useHandleSave';

jest.mock('~/state/slices/nativeReview/maybePromptForReviewClick');

test.each(['succeeds', 'fails'])(
  'pressing "Save" twice saves a budget only once (saving %s)',
  async (outcome) => {
    const askForReview = jest.mocked(maybePromptForReviewClick).mockClear();
    // The review prompt fails in both runs, so the success run also proves that this neither
    // blocks closing nor changes the message.
    askForReview.mockRejectedValue(new Error('No store'));
    const toast = jest.spyOn(Toast, 'show').mockImplementation().mockClear();
    let answer = () => {};
    const save = jest.fn(
      () =>
        new Promise<void>((resolve, reject) => {
          answer = outcome === 'succeeds' ? resolve : () => reject(new Error('Offline'));
        }),
    );
    const onRequestClose = jest.fn();
    const { result } = await renderHook(() =>
      useHandleSave({
        save,
        onRequestClose,
        asksForReview: true,
        success: { event: 'Saved', toast: 'succeeds' },
        failure: { event: 'Failed', toast: 'fails' },
      }),
    );

    await act(async () => {
      // Both calls use the same render's handler, so the `isSaving` state could not stop the
      // second one; the ref does.
      result.current.handleSave();
      result.current.handleSave();
    });
    await act(async () => answer());

    expect(save).toHaveBeenCalledTimes(1);
    expect(onRequestClose).toHaveBeenCalledTimes(1);
    expect(askForReview).toHaveBeenCalledTimes(outcome === 'succeeds' ? 1 : 0);
    expect(toast.mock.calls).toEqual([[expect.objectContaining({ description: outcome })]]);
  },
);
