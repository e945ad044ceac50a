import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { CVColor } from '~/component-library';

const overScreenBelow: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'fade',
  animationDuration: 150,
};

/** The screen below stays in sight through the dark; the sheet moves by itself. */
export const SHEET_OVERLAY_MODAL_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  ...overScreenBelow,
  contentStyle: { backgroundColor: CVColor.render('black70') },
};

export const ALERT_OVERLAY_MODAL_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  ...overScreenBelow,
  contentStyle: { backgroundColor: CVColor.render('black70') },
};

/** Full-height features over the stack that draw their own header. */
export const SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  presentation: 'transparentModal',
  animation: 'fade_from_bottom',
};
