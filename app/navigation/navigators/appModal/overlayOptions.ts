import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { CVColor } from '~/component-library';

const overScreenBelow: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'fade',
  animationDuration: 150,
};

/** Fades in only the dark background, because the sheet slides in with its own animation. */
export const SHEET_OVERLAY_MODAL_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  ...overScreenBelow,
  contentStyle: { backgroundColor: CVColor.render('black70') },
};

export const ALERT_OVERLAY_MODAL_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  ...overScreenBelow,
  contentStyle: { backgroundColor: CVColor.render('black70') },
};

/** For full-height modals that render their own header. */
export const SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  presentation: 'transparentModal',
  animation: 'fade_from_bottom',
};
