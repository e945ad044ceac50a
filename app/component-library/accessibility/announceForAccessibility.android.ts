import { AccessibilityInfo } from 'react-native';

/** Has the screen reader speak a text now; nothing happens where none runs. */
export const announceForAccessibility = ({ announcement }: { announcement: string }): void =>
  AccessibilityInfo.announceForAccessibility(announcement);
