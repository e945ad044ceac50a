import type { AccessibilityRole } from 'react-native';

/** A link in a group, such as the links under a checkbox or at the end of a screen. */
export interface InlineLink {
  label: string;
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  testID?: string | undefined;
}

/** The links to show. Entries that are null or undefined are left out. */
export type InlineLinks = readonly (InlineLink | null | undefined)[];

export const presentLinks = (links: InlineLinks): InlineLink[] =>
  links.filter((link) => link != null);
