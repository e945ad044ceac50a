/*
 * Asks a user with unsaved edits whether to save them or leave, in an alert with two buttons.
 * `getWords` selects the texts, and `askBeforeLeaving` ties the first button to `onSave` and the
 * second to `onLeave`.
 */
import { showAlert } from '~/navigation/helpers/showAlert';

interface Options {
  version: 1 | 2;
  numberOfErrors: number;
  onSave: () => void;
  onLeave: () => void;
}

export const FIELDS_REFUSE = 'We can’t save your changes until all required fields are valid.';

const unsaved = (subject: string) => ({
  title: 'You have unsaved changes.',
  message: `You’ve made some changes to your ${subject} that you haven’t saved yet. Do you want us to save these for you?`,
});

/**
 * Version 2 uses the same words whatever the number of errors. In version 1, a count of 0 offers
 * to save, 1 gives the singular title, and 3 gives "There are 3 fields that need attention."
 */
function getWords({ version, numberOfErrors: count }: Options) {
  if (version === 2)
    return { ...unsaved('plan'), stay: 'Save My Changes', leave: 'Continue Without Saving' };
  const leave = 'Continue without saving';
  if (count === 0) return { ...unsaved('goal'), stay: 'Save my changes', leave };
  return {
    title:
      count === 1
        ? 'There is 1 field that needs attention.'
        : `There are ${count} fields that need attention.`,
    message: FIELDS_REFUSE,
    stay: 'Return to edit goal',
    leave,
  };
}

export function askBeforeLeaving(options: Options): void {
  const { stay, leave, ...words } = getWords(options);
  void showAlert({
    ...words,
    buttons: [
      { text: stay, variant: 'primary', shouldWait: false, onPress: options.onSave },
      { text: leave, variant: 'secondary', shouldWait: false, onPress: options.onLeave },
    ],
  });
}
