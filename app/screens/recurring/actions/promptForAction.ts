import { showAlert } from '~/navigation/helpers/showAlert';

interface Prompt {
  action: () => Promise<unknown>;
  /**
   * Called when the action starts, even if it fails later. Put steps that need its success into
   * `action`.
   */
  afterAction?: () => void;
  title: string;
  message: string;
  errorMessage: string;
  yesText?: string;
  cancelText?: string;
}

export function promptForAction({
  title,
  message,
  yesText = 'Yes',
  cancelText = 'Cancel',
  ...prompt
}: Prompt): void {
  let hasBegun = false;
  const begin = (): void => {
    if (hasBegun) return;
    hasBegun = true;
    prompt.action().catch(() => showAlert({ title: 'Error', message: prompt.errorMessage }));
    prompt.afterAction?.();
  };
  void showAlert({
    title,
    message,
    buttons: [
      { text: yesText, variant: 'primary', shouldWait: false, onPress: begin },
      { text: cancelText, variant: 'secondary' },
    ],
  });
}
