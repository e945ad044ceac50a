import { runLater } from '~/utilities/timing/runLater';
import { announceForAccessibility } from '../accessibility/announceForAccessibility';
import { dismissAll, showInternalToast } from './showInternalToast';
import { type ToastContent, ToastUI } from './ToastUI';

export interface ToastOptions extends ToastContent {
  /**
   * The time that the toast takes to slide in, in ms. The screen reader's announcement is delayed
   * by the same time.
   */
  delay?: number | undefined;
  /** The time until the toast disappears, in ms. */
  duration?: number | undefined;
  /**
   * The minimum distance from the bottom of the window, in px. Even if it is 0, the toast does not
   * cover a footer or the tab bar.
   */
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

/** Shows short messages in front of the current screen. */
export const Toast = { show, dismissAll };
