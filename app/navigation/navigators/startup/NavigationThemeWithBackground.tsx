/*
 * Overrides one color of the surrounding navigation theme for its children and keeps the rest.
 */
import { ThemeProvider, useTheme as useNavigationTheme } from '@react-navigation/native';
import { useMemo, type ReactNode } from 'react';
import { useTheme, type AnyColor } from '~/component-library';

interface Props {
  color: AnyColor;
  children: ReactNode;
}

/** Sets the background color that React Navigation paints behind each screen. */
export function NavigationThemeWithBackground({ color, children }: Props) {
  const theme = useNavigationTheme();
  const background = useTheme().color(color);
  // Memoized, because a new object on each render would make all consumers of the theme render
  // again.
  const value = useMemo(
    () => ({ ...theme, colors: { ...theme.colors, background } }),
    [theme, background],
  );
  return <ThemeProvider value={value}>{children}</ThemeProvider>;
}
