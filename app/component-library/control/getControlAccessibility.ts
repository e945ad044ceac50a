import type { AccessibilityRole } from 'react-native';

const HIDDEN = { accessible: false, importantForAccessibility: 'no' } as const;

/**
 * Makes screen readers and the Tab key skip a control with the role `none`, because they already
 * reach the row around it.
 */
export const getControlAccessibility = (role: AccessibilityRole | undefined) =>
  role === 'none' ? HIDDEN : undefined;
