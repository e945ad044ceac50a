import { useMemo } from 'react';
import { useTheme } from '~/component-library';
import { type SetNavigationOptions, useHeaderOptions } from './useHeaderOptions';

/** Sets the title of a page, and gives the header the same background as the content. */
export function useTitledHeader(setNavigationOptions: SetNavigationOptions, title: string): void {
  const theme = useTheme();
  useHeaderOptions(
    setNavigationOptions,
    useMemo(
      () => ({
        headerTitle: title,
        headerTitleAlign: 'center',
        headerTitleStyle: {
          fontFamily: 'ZUDOText-Md',
          fontSize: 16,
          color: theme.color('qz-color-text-default'),
        },
        headerStyle: {
          backgroundColor: theme.color('qz-component-screenNavigation-fill-primary'),
          borderBottomWidth: 0,
        },
      }),
      [title, theme],
    ),
  );
}
