import { AppState } from 'react-native';

/** Runs it once the app is in sight, at once where it is. The answer calls it off. */
export function whenVisible(run: () => void): () => void {
  // At launch the state may not be known yet; nobody announces that it was active all along.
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
