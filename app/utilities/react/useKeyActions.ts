import { Platform } from 'react-native';

/**
 * Returns props that let the user focus a view and control it with keys in the browser. Returns
 * none on Android, where views use accessibility actions instead.
 */
export function useKeyActions(actions: Partial<Record<string, () => void>>): object {
  if (Platform.OS !== 'web') return {};
  return {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const action = actions[event.key];
      if (!action) return;
      event.preventDefault();
      action();
    },
  };
}
