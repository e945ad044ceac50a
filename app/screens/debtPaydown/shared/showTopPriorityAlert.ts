/*
 * Explains the top priority card in an alert with one button; the promise is not awaited, so
 * callers learn of closing through `onDismiss`.
 */
import { showAlert } from '~/navigation/helpers/showAlert';

export function showTopPriorityAlert({ onDismiss }: { onDismiss?: () => void } = {}): void {
  void showAlert({
    title: 'Top priority',
    message:
      'This is the card you chose to pay off first. Think about how much you can safely pay each month and choose a number that factors in the minimum payment plus some extra if you can manage it.',
    buttons: [{ text: 'Got it' }],
    onDismiss,
  });
}
