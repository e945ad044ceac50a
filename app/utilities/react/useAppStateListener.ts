import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Calls `onChange` each time the app comes to the front or leaves it. */
export function useAppStateListener(onChange: (state: AppStateStatus) => void): void {
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => tell(state));
    return () => subscription.remove();
  }, []);
}
