import { useCallback } from 'react';
import { type HostInstance, Platform } from 'react-native';

/**
 * For views that are out of sight or covered. In the browser, what is only hidden from screen
 * readers can still be reached with the Tab key, which scrolls it into view.
 */
export const useInertRef = (isInert: boolean) =>
  useCallback(
    (view: HostInstance | null) => {
      if (Platform.OS === 'web' && view) Object.assign(view, { inert: isInert });
    },
    [isInert],
  );
