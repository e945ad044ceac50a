/*
 * Turns the user's color scheme setting into the theme of the components and the color scheme of
 * the system bars.
 */
import { useEffect, useMemo, type ReactNode } from 'react';
import { ThemeProvider } from '~/component-library';
import { systemBars } from '~/platform/systemBars/systemBars';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { useConvertColorSchemeSetting } from '~/state/stores/theme/useConvertColorSchemeSetting';

export function GlobalStateThemeProvider({ children }: { children: ReactNode }) {
  const setting = useColorSchemeSetting();
  const colorScheme = useConvertColorSchemeSetting(setting);
  // The system gets `auto` so that it follows the device itself, while the theme needs a definite
  // scheme. On a dark device, `system` gives `auto` here and `dark` in the theme.
  const systemScheme = setting === 'system' ? 'auto' : colorScheme;
  useEffect(() => systemBars.setColorScheme(systemScheme), [systemScheme]);
  const theme = useMemo(() => ({ colorScheme }), [colorScheme]);
  return <ThemeProvider theme={theme}>{children}</ThemeProvider>;
}
