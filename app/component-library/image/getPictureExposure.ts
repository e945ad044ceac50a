import type { AccessibilityProps } from 'react-native';

const HIDDEN: AccessibilityProps = {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
};

/** Screen readers hear of a picture what its label says, and skip one without. */
export const getPictureExposure = (accessibilityLabel: string | undefined): AccessibilityProps =>
  accessibilityLabel
    ? { accessible: true, accessibilityRole: 'image', accessibilityLabel }
    : HIDDEN;
