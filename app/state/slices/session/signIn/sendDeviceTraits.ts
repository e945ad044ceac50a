/*
 * Collects traits of the device and passes them to analytics under the user's id. The Android part
 * is not awaited, so a slow or failing lookup there neither delays nor prevents the report on
 * display and accessibility.
 */
import { AccessibilityInfo, Dimensions, PixelRatio } from 'react-native';
import { setUserTraits } from '~/analytics/setUserTraits';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { logger } from '~/utilities/logger/logger';

/**
 * Turns a failed lookup into a value, because one rejection would make Promise.all lose the other
 * answer as well.
 */
const orUnknown = (lookup: Promise<boolean>): Promise<boolean | 'unknown'> =>
  lookup.catch(() => 'unknown' as const);

async function sendAndroidTraits(userId: string | number): Promise<void> {
  try {
    const android_navigation_mode = await deviceInfo.getNavigationMode();
    // Both traits go out in one call, so the API level is not reported if the navigation mode
    // can't be read.
    setUserTraits(userId, { android_api: deviceInfo.apiLevel, android_navigation_mode });
  } catch (error) {
    logger.info('The device does not tell how it is steered', { error });
  }
}

/** Reports the device's display and accessibility settings to analytics. Never fails. */
export async function sendDeviceTraits(userId: string | number): Promise<void> {
  void sendAndroidTraits(userId);
  const { width, height } = Dimensions.get('screen');
  const [reducedMotion, screenReader] = await Promise.all([
    orUnknown(AccessibilityInfo.isReduceMotionEnabled()),
    orUnknown(AccessibilityInfo.isScreenReaderEnabled()),
  ]);
  setUserTraits(userId, {
    font_scale: PixelRatio.getFontScale().toFixed(2),
    screen_width: width,
    screen_height: height,
    pixel_ratio: PixelRatio.get(),
    reduced_motion_enabled: reducedMotion,
    screen_reader_enabled: screenReader,
  });
}
