/*
 * Shows the alerts of the goal setup: two failure notices, which share their buttons and offer the
 * support chat, and a question before the setup is abandoned. `describeFailure` turns a caught
 * error into text fit for such a notice. The functions that show alerts return at once, without
 * waiting for the user's answer.
 */
import { showAlert } from '~/navigation/helpers/showAlert';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';

const CANNOT_CONNECT =
  'We’re having trouble connecting the account linked for your savings goals. Please contact our support for help with connecting your account.';

/**
 * Returns the text to show for an error. Removes prefixes such as `[GraphQL]`, which the app's
 * GraphQL client adds.
 */
export const describeFailure = (error: unknown): string =>
  error instanceof Error
    ? error.message.replace(/^\[(GraphQL|Network)\] /gm, '')
    : 'We ran into an error. Please contact support.';

const notify = (title: string, message: string) =>
  void showAlert({
    title,
    message,
    buttons: [
      { text: 'Got it', variant: 'primary' },
      { text: 'Contact Support', variant: 'secondary', onPress: () => showSupportChat() },
    ],
  });

/**
 * Without an argument, the alert names the linked account as the cause, so a caller with a
 * different cause must pass its own text.
 */
export const notifyUserGoalWasNotSaved = (message = CANNOT_CONNECT): void =>
  notify('We couldn’t create your goal', message);

export const notifyUserGoalWasNotUpdated = (message: string): void =>
  notify("We couldn't update your goal", message);

/**
 * Only the first button runs `onAbandon`. The second has no handler, so choosing it leaves the
 * setup as it was.
 */
export const askToAbandonSetup = (onAbandon: () => void): void =>
  void showAlert({
    title: 'Are you sure you want to abandon your goal setup?',
    message: 'You’ll have to start from the beginning next time you want to set up this goal.',
    canClose: false,
    buttons: [
      { text: 'Yes, Abandon Goal', variant: 'secondary', shouldWait: false, onPress: onAbandon },
      { text: 'No, Finish Goal Setup', variant: 'primary' },
    ],
  });
