/*
 * Follows the state of Android's screen reader, starting with false until the device answers.
 */
import { AccessibilityInfo } from 'react-native';
import { createDeviceSetting } from './createDeviceSetting';

export const screenReaderSetting = createDeviceSetting({
  initial: false,
  // Listens before asking for the current state, so that no change in between is missed. A failed
  // query counts as off.
  watch: (report) => {
    AccessibilityInfo.addEventListener('screenReaderChanged', report);
    AccessibilityInfo.isScreenReaderEnabled().then(report, () => report(false));
  },
});
