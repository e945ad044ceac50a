/*
 * Returns the setting as chosen, so "system" and "unset" stay unresolved.
 */
import { useThemeStore, type ColorSchemeSetting } from './useThemeStore';

export const useColorSchemeSetting = (): ColorSchemeSetting =>
  useThemeStore((state) => state.colorScheme);
