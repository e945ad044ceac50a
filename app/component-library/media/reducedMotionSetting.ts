import { AccessibilityInfo } from 'react-native';
import { createDeviceSetting } from '../accessibility/createDeviceSetting';

// The browser answers at once, so that nothing starts to move before the answer is known.
const prefersReducedMotion = (): boolean =>
  globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

export const reducedMotionSetting = createDeviceSetting({
  initial: prefersReducedMotion(),
  watch: (report) => {
    AccessibilityInfo.addEventListener('reduceMotionChanged', report);
    AccessibilityInfo.isReduceMotionEnabled().then(report, () => report(false));
  },
});
