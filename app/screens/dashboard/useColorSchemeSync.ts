import { useEffect, useEffectEvent } from 'react';
import { useDarkModeStore } from '~/state/stores/darkMode/useDarkModeStore';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { useDarkmodeAnalytics } from '~/state/stores/theme/useDarkmodeAnalytics';
import { useSetColorSchemeSetting } from '~/state/stores/theme/useSetColorSchemeSetting';

/**
 * Users in the dark mode experiment start with the light appearance. If the settings offer no
 * choice of appearance, resets the choice that a previous user has made.
 */
export function useColorSchemeSync(userCohort: string | undefined, deviceCohort: string | null) {
  const setting = useColorSchemeSetting();
  const setSetting = useSetColorSchemeSetting();
  const reportAppearance = useDarkmodeAnalytics();

  const report = useEffectEvent(() => reportAppearance(setting));
  useEffect(() => report(), []);

  useEffect(() => {
    if (userCohort === undefined || deviceCohort === null) return;
    useDarkModeStore.setState({ darkModeUserCohort: userCohort });
    if (userCohort === 'dark-mode_on') {
      if (setting === 'unset') setSetting('light-mode');
    } else if (deviceCohort !== 'dark-mode-device_on' && setting !== 'unset') {
      setSetting('unset');
    }
  }, [userCohort, deviceCohort, setting, setSetting]);
}
