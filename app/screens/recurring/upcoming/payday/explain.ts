/*
 * Opens an alert with one confirming button, with blank lines between the paragraphs.
 */
import { showAlert } from '~/navigation/helpers/showAlert';

export const explain = (title: string, ...paragraphs: string[]): void =>
  void showAlert({
    title,
    message: paragraphs.join('\n\n'),
    buttons: [{ text: 'Got it, thanks!', variant: 'primary' }],
  });
