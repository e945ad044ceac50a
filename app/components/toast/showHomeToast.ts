import { Toast, type ToastOptions } from '~/component-library';

const ABOVE_TAB_BAR = 60;

/** A toast for when the user is back at the home tabs: it leaves their bar free. */
export const showHomeToast = (toast: Omit<ToastOptions, 'offsetBottom'>): void =>
  Toast.show({ ...toast, offsetBottom: ABOVE_TAB_BAR });
