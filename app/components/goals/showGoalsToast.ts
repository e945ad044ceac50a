/*
 * Shows a toast 60 units above the bottom; callers cannot pass another offset.
 */
import { Toast, type ToastOptions } from '~/component-library';

const ABOVE_FOOTER = 60;

export const showGoalsToast = (
  toast: Pick<ToastOptions, 'title' | 'description' | 'variant' | 'icon'>,
): void => Toast.show({ ...toast, offsetBottom: ABOVE_FOOTER });
