import type { FullFrame } from '../screenEntry';

/** The introduction's picture is light in both colour schemes, and reaches under the status bar. */
export const INTRO_FRAME: FullFrame = {
  statusBarConfig: {
    topStatusBarText: 'qz-utility-statusBar-alwaysDark',
    bottomAndroidNavigationButtons: 'qz-utility-statusBar-default',
  },
};
