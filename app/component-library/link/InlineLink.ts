import type { AccessibilityRole } from 'react-native';

/** One link of a list of small links. */
export interface InlineLink {
  label: string;
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  testID?: string | undefined;
}

/** Links that don't apply may be null. */
export type InlineLinks = readonly (InlineLink | null | undefined)[];

export const presentLinks = (links: InlineLinks): InlineLink[] =>
  links.filter((link) => link != null);
