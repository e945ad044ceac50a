import { useCallback } from 'react';
import { setUserTraits } from '~/analytics/setUserTraits';

import { useRedux } from '../../store/useRedux';
import { convertColorSchemeSetting } from './convertColorSchemeSetting';
import type { ColorSchemeSetting } from './useThemeStore';

/** Answers a function that tells the event services which appearance a setting gives. */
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
