import { type ReactNode, useContext, useMemo } from 'react';
import { getTheme } from './getTheme';
import { identityOrDefaultTheme } from './identityOrDefaultTheme';
import { isThemeValid } from './isThemeValid';
import type { Theme, ThemeConfig } from './Theme';
import { ThemeContext } from './ThemeContext';
import { type AugmentTheme, wrapThemeAugmentFunction } from './wrapThemeAugmentFunction';

interface Props {
  /**
   * The children's theme: a color scheme, a complete theme, or a function that derives one from the
   * surrounding theme. If missing, the surrounding theme applies.
   */
  theme?: ThemeConfig | Theme | AugmentTheme | null;
  children?: ReactNode;
}

function resolveForm(theme: Props['theme']): (enclosing: unknown) => Theme {
  if (theme == null) return identityOrDefaultTheme;
  if (typeof theme === 'function') return wrapThemeAugmentFunction(theme);
  const resolved = isThemeValid(theme) ? theme : getTheme(theme);
  return () => resolved;
}

export function ThemeProvider({ theme, children }: Props) {
  const enclosing = useContext(ThemeContext);
  const resolve = useMemo(() => resolveForm(theme), [theme]);
  const resolved = useMemo(() => resolve(enclosing), [resolve, enclosing]);
  return <ThemeContext value={resolved}>{children}</ThemeContext>;
}
