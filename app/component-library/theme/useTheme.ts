import { useContext } from 'react';
import { getDefaultTheme } from './getDefaultTheme';
import type { Theme } from './Theme';
import { ThemeContext } from './ThemeContext';

/** The theme of the nearest provider; the default one where there is none. */
export const useTheme = (): Theme => useContext(ThemeContext) ?? getDefaultTheme();
