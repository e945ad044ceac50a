import { AppState } from 'react-native';

/**
 * Runs the function as soon as the app is visible, or immediately if it already is. Call the
 * returned function to cancel.
 */
export function whenVisible(run: () => void): () => void {
  // At launch, the state may be unknown although the app is already visible. So an unknown state
  // counts as visible.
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
