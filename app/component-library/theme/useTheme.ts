/*
 * Reads the nearest provided theme, or the default if the context is empty.
 */
import { useContext } from 'react';
import { getDefaultTheme } from './getDefaultTheme';
import type { Theme } from './Theme';
import { ThemeContext } from './ThemeContext';

export const useTheme = (): Theme => useContext(ThemeContext) ?? getDefaultTheme();
