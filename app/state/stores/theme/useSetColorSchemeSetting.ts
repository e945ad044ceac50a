/*
 * Returns a function that reports a color scheme setting and then stores it. Without a user id,
 * the report is skipped but the setting is still stored.
 */
import { useCallback } from 'react';

import { useDarkmodeAnalytics } from './useDarkmodeAnalytics';
import { useThemeStore, type ColorSchemeSetting } from './useThemeStore';

export function useSetColorSchemeSetting(): (colorScheme: ColorSchemeSetting) => void {
  const reportAppearance = useDarkmodeAnalytics();
  return useCallback(
    (colorScheme) => {
      reportAppearance(colorScheme);
      useThemeStore.setState({ colorScheme });
    },
    [reportAppearance],
  );
}
