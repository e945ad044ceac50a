import { useMemo, type ReactNode } from 'react';
import { ThemeProvider } from '~/component-library';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { useConvertColorSchemeSetting } from '~/state/stores/theme/useConvertColorSchemeSetting';

export function GlobalStateThemeProvider({ children }: { children: ReactNode }) {
  const colorScheme = useConvertColorSchemeSetting(useColorSchemeSetting());
  const theme = useMemo(() => ({ colorScheme }), [colorScheme]);
  return <ThemeProvider theme={theme}>{children}</ThemeProvider>;
}
