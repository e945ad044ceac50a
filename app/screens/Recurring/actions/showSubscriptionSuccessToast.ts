/*
 * Shows a success toast on the home screen, passing the caller's message on as its description.
 */
import { showHomeToast } from '~/components/toast/showHomeToast';

export const showSubscriptionSuccessToast = (toast: { title: string; message: string }): void =>
  showHomeToast({ variant: 'success', title: toast.title, description: toast.message });
