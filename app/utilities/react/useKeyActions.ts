import { Platform } from 'react-native';

/** Lets a view take the focus and answer keys in the browser. Android has accessibility actions. */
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
