/*
 * Holds the warning toast for a bank connection that did not succeed.
 */
import type { ToastOptions } from '~/component-library';

export const CONNECTION_FAILED: ToastOptions = {
  variant: 'warning',
  title: 'Connection Failed',
  description: 'Unable to connect to your bank. Please try again or select a different bank.',
};
