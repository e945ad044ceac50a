/*
 * Confirms a finished tag change with a success toast that lasts 1.5 seconds.
 */
import { Toast } from '~/component-library';

export const showTagToast = (done: 'created' | 'updated' | 'removed', tagName: string): void =>
  Toast.show({
    variant: 'success',
    description: `You have successfully ${done} the tag ${tagName}.`,
    duration: 1500,
  });
