import { useContext } from 'react';
import { getDefaultTheme } from './getDefaultTheme';
import type { Theme } from './Theme';
import { ThemeContext } from './ThemeContext';

/** Returns the theme of the nearest provider, or the default theme if there is none. */
export const useTheme = (): Theme => useContext(ThemeContext) ?? getDefaultTheme();
