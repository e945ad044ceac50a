/*
 * Makes the light theme the fallback where no other applies.
 */
import { lightModeTheme } from './lightModeTheme';
import type { Theme } from './Theme';

export const getDefaultTheme = (): Theme => lightModeTheme;
