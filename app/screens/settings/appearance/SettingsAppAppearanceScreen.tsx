/*
 * Lets the user pick light, dark or system appearance from a radio group. The stored setting
 * decides which toggle is selected, and a press writes the setting back, starts the shared fade
 * and reports the choice. The screen must be rendered inside AppearanceAnimationProvider.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Row, ScreenTitle, ScrollBoxIfNeeded } from '~/component-library';
import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { useSetColorSchemeSetting } from '~/state/stores/theme/useSetColorSchemeSetting';
import type { ColorSchemeSetting } from '~/state/stores/theme/useThemeStore';
import { useAppearanceAnimation } from './AppearanceAnimationProvider';
import { AppearanceSurface } from './AppearanceSurface';
import { DarkModeSVG, LightModeSVG, SystemSettingSVG } from './miniatures';
import { ThemeToggle } from './ThemeToggle';

/**
 * The array order is the order on screen. Each option value is stored, compared with the current
 * setting and sent to analytics, and "as const" keeps it a literal type that choose accepts.
 */
const OPTIONS = [
  { option: 'light-mode', label: 'Light', Illustration: LightModeSVG },
  { option: 'dark-mode', label: 'Dark', Illustration: DarkModeSVG },
  { option: 'system', label: 'System', Illustration: SystemSettingSVG },
] as const;

export function SettingsAppAppearanceScreen() {
  const setting = useColorSchemeSetting();
  const setSetting = useSetColorSchemeSetting();
  const { setProgress } = useAppearanceAnimation();

  // While the setting is 'unset' it equals no option, so no toggle is selected until this stores
  // light mode. As an effect event it stays out of the dependencies, so the effect reruns only
  // when the setting changes. It bypasses choose, so this default is not tracked as a selection.
  const startLight = useEffectEvent(() => setSetting('light-mode'));
  useEffect(() => {
    if (setting === 'unset') startLight();
  }, [setting]);

  const choose = (theme: ColorSchemeSetting): void => {
    setSetting(theme);
    // Only a converted value of 'dark' fades to 1; every other result fades to 0.
    setProgress(convertColorSchemeSetting(theme) === 'dark' ? 1 : 0);
    trackEvent('Select App Theme', { theme });
  };

  return (
    <AppearanceSurface>
      <ScrollBoxIfNeeded safeBottom>
        <ScreenTitle
          ph={3}
          pt={2}
          title="Choose an appearance"
          description="This appearance will change the colors and styles of your Velmor Money experience"
        />
        <Row
          p={3}
          justifyContent="space-between"
          accessibilityRole="radiogroup"
          accessibilityLabel="Appearance"
        >
          {OPTIONS.map(({ option, label, Illustration }) => (
            <ThemeToggle
              key={option}
              label={label}
              asset={<Illustration />}
              isSelected={option === setting}
              onPress={() => choose(option)}
            />
          ))}
        </Row>
      </ScrollBoxIfNeeded>
    </AppearanceSurface>
  );
}
