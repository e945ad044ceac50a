/*
 * Turns the current theme into ready-made header styles for the navigators. `useHeaderStyles` gets
 * the theme from `useTheme` and passes it to `getHeaderStyles`, which looks up the color tokens
 * and combines them with the shared `baseHeader`.
 */
import { useMemo } from 'react';
import { useTheme, type Theme } from '~/component-library';

/**
 * Removes the line and the shadow below a header. iOS takes the shadow from `shadowOpacity`,
 * Android from `elevation`.
 */
export const baseHeader = { shadowOpacity: 0, borderBottomWidth: 0, elevation: 0 } as const;

/** Returns the header styles for a theme. Components use `useHeaderStyles` instead. */
export function getHeaderStyles(theme: Theme) {
  const onFill = (token: Parameters<Theme['color']>[0]) => ({
    ...baseHeader,
    backgroundColor: theme.color(token),
  });
  const title = { fontFamily: 'ZUDOText-Md', fontSize: 16, lineHeight: 24 } as const;
  return {
    headerTitleDefault: { ...title, color: theme.color('qz-color-text-default') },
    headerTitleAlwaysWhite: {
      fontFamily: 'ZUDOText-Md',
      color: theme.color('qz-color-text-alwaysLight'),
    },
    headerPrimary: onFill('qz-component-screenNavigation-fill-primary'),
    headerSecondary: onFill('qz-component-screenNavigation-fill-secondary'),
    headerTertiary: onFill('qz-component-screenNavigation-fill-tertiary'),
    headerSurfaceSubtle: onFill('qz-color-surface-subtle'),
    headerAlwaysDark: onFill('qz-color-fill-alwaysDark'),
    headerSuccessSubtle: onFill('qz-color-fill-semantic-success-subtle'),
    headerTransparent: { ...baseHeader, backgroundColor: 'transparent' },
    headerHidden: { ...baseHeader, height: 0 },
  };
}

export type HeaderStyles = ReturnType<typeof getHeaderStyles>;

export function useHeaderStyles(): HeaderStyles {
  const theme = useTheme();
  // Returns the same style objects on each render until `useTheme` returns another theme object.
  return useMemo(() => getHeaderStyles(theme), [theme]);
}
