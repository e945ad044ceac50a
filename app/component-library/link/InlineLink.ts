import type { AccessibilityRole } from 'react-native';

/** A link of `ControlLinks` or `FooterLinkInlineGroup`. */
export interface InlineLink {
  label: string;
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  testID?: string | undefined;
}

/** Callers pass null instead of a link that should not be shown. */
export type InlineLinks = readonly (InlineLink | null | undefined)[];

export const presentLinks = (links: InlineLinks): InlineLink[] =>
  links.filter((link) => link != null);
