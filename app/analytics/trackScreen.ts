/*
 * Reports a screen view to Segment, Firebase and Braze. The data about the device is collected
 * first and merged into the caller's properties. Segment and Braze receive the result, while
 * Firebase gets only the screen's name. The Braze event waits for the Firebase call.
 */
import { AccessibilityInfo, PixelRatio } from 'react-native';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { messaging } from '~/platform/messaging/messaging';
import { systemBars } from '~/platform/systemBars/systemBars';
import type { AnalyticsProperties } from './AnalyticsProperties';
import * as firebase from './firebase';
import { guard } from './guard';
import { getSegmentClient } from './segment/getSegmentClient';

const UNKNOWN = 'unknown';

const ask = async <Answer>(question: () => Answer | Promise<Answer>): Promise<Answer | string> => {
  try {
    // The await must stay inside the try, because a returned promise that fails later would skip
    // the catch.
    return await question();
  } catch {
    return UNKNOWN;
  }
};

/** Returns the data about the device that is sent with each screen view, such as the font size. */
async function getDeviceExtras(): Promise<AnalyticsProperties> {
  const { securityPatch, deviceClass } = deviceInfo;
  // A failed question gives UNKNOWN, so it cannot reject the whole Promise.all. The font scale is
  // rounded to two decimals, for example 1.1499 to 1.15.
  const [isMotionReduced, isScreenReaderOn, fontScale] = await Promise.all([
    ask(() => AccessibilityInfo.isReduceMotionEnabled()),
    ask(() => AccessibilityInfo.isScreenReaderEnabled()),
    ask(() => Math.round(PixelRatio.getFontScale() * 100) / 100),
  ]);
  return {
    ...(securityPatch !== UNKNOWN && { securityPatch }),
    preferred_color_scheme: systemBars.getDeviceScheme(),
    reduced_motion_enabled: isMotionReduced,
    screen_reader_enabled: isScreenReaderOn,
    font_scale: fontScale,
    pixel_ratio: PixelRatio.get(),
    device_class: deviceClass,
  };
}

export async function trackScreen(
  screenName: string,
  properties: AnalyticsProperties = {},
): Promise<void> {
  // The device data comes last, so it wins over properties of the same name.
  const all = { ...properties, ...(await getDeviceExtras()) };
  getSegmentClient().screen(screenName, all);
  await guard('error in firebase trackScreen', () => firebase.trackScreen(screenName));
  await guard('error in braze trackScreen', () =>
    messaging.logCustomEvent(`${screenName} Viewed`, all),
  );
}
