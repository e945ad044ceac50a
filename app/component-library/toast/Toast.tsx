import { runLater } from '~/utilities/timing/runLater';
import { announceForAccessibility } from '../accessibility/announceForAccessibility';
import { dismissAll, showInternalToast } from './showInternalToast';
import { type ToastContent, ToastUI } from './ToastUI';

export interface ToastOptions extends ToastContent {
  /** How long it takes to enter, and until it is announced; in milliseconds. */
  delay?: number | undefined;
  /** How long it stays, in milliseconds. */
  duration?: number | undefined;
  /** In px, for what it has to clear beyond the page's own footer or tab bar. */
  offsetBottom?: number | undefined;
}

const ANNOUNCE_AFTER = 1000;

function show({ delay, duration, offsetBottom, ...content }: ToastOptions): void {
  showInternalToast({
    autoDismissAfter: duration,
    enteringDuration: delay,
    offsetBottom,
    content: ({ dismiss }) => <ToastUI {...content} fadeOut={dismiss} />,
  });

  const { variant = 'informational', title, description } = content;
  runLater(() => {
    announceForAccessibility({ announcement: `${variant} alert, ${title ?? ''}: ${description}` });
  }, delay ?? ANNOUNCE_AFTER);
}

/** The app's transient message, above every screen. */
export const Toast = { show, dismissAll };
