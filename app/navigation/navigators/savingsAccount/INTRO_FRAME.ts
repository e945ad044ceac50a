import type { FullFrame } from '../screenEntry';

/**
 * The intro's picture extends under the status bar and is always light. So the status bar needs
 * dark text, even in dark mode.
 */
export const INTRO_FRAME: FullFrame = {
  statusBarConfig: {
    topStatusBarText: 'qz-utility-statusBar-alwaysDark',
    bottomAndroidNavigationButtons: 'qz-utility-statusBar-default',
  },
};
