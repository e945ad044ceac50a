import type { ReactNode } from 'react';
import { getDefaultTheme } from './getDefaultTheme';
import { ThemeContext } from './ThemeContext';

/**
 * Provides the default theme above the top error boundary, so that the error screen has a theme,
 * too.
 */
export const UnconfiguredTheme = ({ children }: { children?: ReactNode }) => (
  <ThemeContext value={getDefaultTheme()}>{children}</ThemeContext>
);
