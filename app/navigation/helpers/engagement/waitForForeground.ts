/*
 * Resolves once the app is in the foreground, or rejects after an hour of waiting. Whichever comes
 * first also cancels the other.
 */
import { AppState } from 'react-native';

const PATIENCE_MS = 3_600_000;

export function waitForForeground(): Promise<void> {
  if (AppState.currentState !== 'background' && AppState.currentState !== 'inactive')
    return Promise.resolve();
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      listener.remove();
      reject(new Error('User backgrounded app for too long, unable to present app review prompt'));
    }, PATIENCE_MS);
    const listener = AppState.addEventListener('change', (state) => {
      // A change between 'inactive' and 'background' doesn't end the wait.
      if (state !== 'active') return;
      listener.remove();
      clearTimeout(timer);
      resolve();
    });
  });
}
