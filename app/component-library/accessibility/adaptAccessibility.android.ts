import type { AccessibilityProps } from 'react-native';

/**
 * Turns alerts into live regions, because Android's screen reader announces new text only in live
 * regions. `collapsable: false` prevents React Native from removing the region's view.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const { accessible, accessibilityRole, accessibilityLiveRegion }: AccessibilityProps = props;
  const region = accessibilityLiveRegion ?? (accessibilityRole === 'alert' ? 'polite' : undefined);
  // Does not announce views that are hidden from screen readers, such as a spinner with the role
  // `none`.
  if (!region || accessible === false) return props;
  return { ...props, accessibilityLiveRegion: region, collapsable: false };
}
