import type { AccessibilityRole } from 'react-native';

const HIDDEN = { accessible: false, importantForAccessibility: 'no' } as const;

/**
 * Hides a control with the role `none` from screen readers and the keyboard, because they use the
 * row around it instead.
 */
export const getControlAccessibility = (role: AccessibilityRole | undefined) =>
  role === 'none' ? HIDDEN : undefined;
