/*
 * Repeats the light table except for the default, which changes from dark to light icons.
 */
import type { colorsStatusBarLight } from './colorsStatusBarLight';

export const colorsStatusBarDark: Readonly<
  Record<keyof typeof colorsStatusBarLight, 'light' | 'dark'>
> = {
  'qz-utility-statusBar-alwaysDark': 'dark',
  'qz-utility-statusBar-alwaysLight': 'light',
  'qz-utility-statusBar-default': 'light',
};
