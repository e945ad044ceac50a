/*
 * Shows a success toast, passing `message` as the toast's description.
 */
import { Toast } from '~/component-library';

export const showSubscriptionSuccessToast = (toast: { title: string; message: string }): void =>
  Toast.show({ variant: 'success', title: toast.title, description: toast.message });
