import { AppState } from 'react-native';

/**
 * Runs the function as soon as the app is visible, or immediately if it already is. The returned
 * function cancels it.
 */
export function whenVisible(run: () => void): () => void {
  // At launch, the state may still be unknown. Then the app is visible, and no event will report
  // it.
  if (AppState.currentState !== 'background' && AppState.currentState !== 'inactive') {
    run();
    return () => undefined;
  }
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    listener.remove();
    run();
  });
  return () => listener.remove();
}
