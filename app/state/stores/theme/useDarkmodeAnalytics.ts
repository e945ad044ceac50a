import { useCallback } from 'react';
import { setUserTraits } from '~/analytics/setUserTraits';

import { useRedux } from '../../store/useRedux';
import { convertColorSchemeSetting } from './convertColorSchemeSetting';
import type { ColorSchemeSetting } from './useThemeStore';

/**
 * Returns a function that reports a color scheme setting to analytics, together with the resulting
 * scheme.
 */
export function useDarkmodeAnalytics(): (setting: ColorSchemeSetting) => void {
  const userId = useRedux((state) => state.session.userId);
  return useCallback(
    (setting) => {
      if (!userId) return;
      setUserTraits(userId, {
        app_appearance: `${convertColorSchemeSetting(setting)}-mode`,
        app_theme: setting,
      });
    },
    [userId],
  );
}
