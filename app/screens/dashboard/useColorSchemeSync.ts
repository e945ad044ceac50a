import { useEffect, useEffectEvent } from 'react';
import { useDarkModeStore } from '~/state/stores/darkMode/useDarkModeStore';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { useDarkmodeAnalytics } from '~/state/stores/theme/useDarkmodeAnalytics';
import { useSetColorSchemeSetting } from '~/state/stores/theme/useSetColorSchemeSetting';

/**
 * Gives users in the dark mode experiment the light appearance until they choose another one. If
 * the settings do not offer a choice, resets the appearance, because a previous user may have
 * chosen it.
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
