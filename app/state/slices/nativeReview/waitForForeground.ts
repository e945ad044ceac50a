/*
 * Resolves when `whenVisible` calls back, or rejects after an hour. Whichever comes first cancels
 * the other.
 */
import { whenVisible } from '~/utilities/timing/whenVisible';

const PATIENCE_MS = 3_600_000;

export const waitForForeground = (): Promise<void> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      stopWaiting();
      reject(new Error('User backgrounded app for too long, unable to present app review prompt'));
    }, PATIENCE_MS);
    const stopWaiting = whenVisible(() => {
      clearTimeout(timer);
      resolve();
    });
  });
