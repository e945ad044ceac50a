import { Platform } from 'react-native';

/**
 * Returns props that let a view have the focus and handle keys in the browser. Android has
 * accessibility actions instead.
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
