import { AccessibilityInfo } from 'react-native';
import { isMaestro } from '~/config/isMaestro';
import { createDeviceSetting } from '../accessibility/createDeviceSetting';

// Browsers return this setting synchronously, so no animation starts before it is known.
const prefersReducedMotion = (): boolean =>
  globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

const reducedMotionSetting = createDeviceSetting({
  initial: prefersReducedMotion(),
  watch: (report) => {
    AccessibilityInfo.addEventListener('reduceMotionChanged', report);
    AccessibilityInfo.isReduceMotionEnabled().then(report, () => report(false));
  },
});

/**
 * Whether animations are off, because the user's system asks for reduced motion or UI automation
 * controls the app.
 */
export function useReducedMotion(): boolean {
  const isReduced = reducedMotionSetting.use();
  return isReduced || isMaestro();
}
