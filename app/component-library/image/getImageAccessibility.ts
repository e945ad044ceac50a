import type { AccessibilityProps } from 'react-native';

const HIDDEN: AccessibilityProps = {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
};

/**
 * Lets screen readers announce a picture by its label, and hides a picture without a label from
 * them.
 */
export const getImageAccessibility = (
  accessibilityLabel: string | undefined,
): AccessibilityProps =>
  accessibilityLabel
    ? { accessible: true, accessibilityRole: 'image', accessibilityLabel }
    : HIDDEN;
