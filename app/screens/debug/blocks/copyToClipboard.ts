import { Toast, type ToastOptions } from '~/component-library';
import { clipboard } from '~/platform/clipboard/clipboard';

/** Returns false, and shows no toast, if the text could not be copied. */
export async function copyToClipboard(text: string, toast?: ToastOptions): Promise<boolean> {
  try {
    await clipboard.setString(text);
  } catch {
    return false;
  }
  if (toast) Toast.show(toast);
  return true;
}

export const copiedToast = (name: string): ToastOptions => ({
  variant: 'success',
  icon: false,
  title: 'Copied!',
  description: `Copied ${name} to clipboard`,
  action: { actionType: 'dismiss' },
});
