import { AccessibilityInfo } from 'react-native';

/** Makes the screen reader speak a text now. Has no effect if no screen reader is running. */
export const announceForAccessibility = ({ announcement }: { announcement: string }): void =>
  AccessibilityInfo.announceForAccessibility(announcement);
