import { haptics } from '~/platform/haptics/haptics';

const patterns = {
  selection: () => haptics.selection(),
  impactLight: () => haptics.impact('light'),
  impact: () => haptics.impact('medium'),
  impactHeavy: () => haptics.impact('heavy'),
  notificationSuccess: () => haptics.notification('success'),
  notificationWarning: () => haptics.notification('warning'),
  notificationError: () => haptics.notification('error'),
  none: () => {},
};

export type HapticName = keyof typeof patterns;
export type HapticPattern = HapticName | boolean | '' | null | undefined;

export function normalizeHapticFeedbackType(pattern: HapticPattern): HapticName {
  if (pattern === true) return 'impact';
  return pattern || 'none';
}

const play = (pattern?: HapticPattern): void => patterns[normalizeHapticFeedbackType(pattern)]();

/**
 * Plays a vibration pattern without waiting for its end. Each pattern is also a function, such as
 * `hapticFeedback.impact()`.
 */
export const hapticFeedback = /* @__PURE__ */ Object.assign(play, patterns);
