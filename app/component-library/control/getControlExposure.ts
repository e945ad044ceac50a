import type { AccessibilityRole } from 'react-native';

const HIDDEN = { accessible: false, importantForAccessibility: 'no' } as const;

/** Inside a row that speaks for its control, screen readers and the keyboard skip the control. */
export const getControlExposure = (role: AccessibilityRole | undefined) =>
  role === 'none' ? HIDDEN : undefined;
