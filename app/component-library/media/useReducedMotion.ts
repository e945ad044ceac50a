import { AccessibilityInfo } from 'react-native';
import { isMaestro } from '~/config/isMaestro';
import { createDeviceSetting } from '../accessibility/createDeviceSetting';

// The browser answers at once, so that nothing starts to move before the answer is known.
const prefersReducedMotion = (): boolean =>
  globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

const reducedMotionSetting = createDeviceSetting({
  initial: prefersReducedMotion(),
  watch: (report) => {
    AccessibilityInfo.addEventListener('reduceMotionChanged', report);
    AccessibilityInfo.isReduceMotionEnabled().then(report, () => report(false));
  },
});

/** Whether things should stand still: the user asks for it, or UI automation is watching. */
export function useReducedMotion(): boolean {
  const isReduced = reducedMotionSetting.use();
  return isReduced || isMaestro();
}
