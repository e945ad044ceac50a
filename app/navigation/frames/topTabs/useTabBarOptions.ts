import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { useMemo } from 'react';
import { fontStyles, useTheme } from '~/component-library';

const COLORS = {
  primary: { label: 'qz-color-text-default', indicator: 'qz-color-border-bold' },
  primaryOnDark: { label: 'qz-color-text-alwaysLight', indicator: 'qz-color-border-alwaysLight' },
} as const;

export type TabBarVariant = keyof typeof COLORS;

const FIXED: MaterialTopTabNavigationOptions = {
  tabBarLabelStyle: {
    ...fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'medium' }),
    fontSize: 14,
    lineHeight: 20,
    textTransform: 'none',
    marginBottom: 0,
  },
  // Ignores the text size that the user has chosen in the system's settings, because larger tab
  // names would wrap.
  tabBarAllowFontScaling: false,
  tabBarPressOpacity: 1,
  tabBarAndroidRipple: { borderless: false },
  animationEnabled: false,
  tabBarStyle: { backgroundColor: 'transparent', boxShadow: 'none', elevation: 0 },
};

/**
 * Returns the screen options for tabs at the top of a page. Only an underline marks the selected
 * tab.
 */
export function useTabBarOptions(
  variant: TabBarVariant = 'primary',
): MaterialTopTabNavigationOptions {
  const { color } = useTheme();
  return useMemo(() => {
    const { label, indicator } =
      variant === 'primaryOnDark' ? COLORS.primaryOnDark : COLORS.primary;
    return {
      ...FIXED,
      tabBarActiveTintColor: color(label),
      tabBarInactiveTintColor: color(label),
      tabBarIndicatorStyle: {
        backgroundColor: 'transparent',
        borderBottomWidth: 3,
        borderBottomColor: color(indicator),
      },
    };
  }, [color, variant]);
}
