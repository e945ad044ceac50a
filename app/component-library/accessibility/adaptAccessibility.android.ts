import type { AccessibilityProps } from 'react-native';

/**
 * Turns alerts into live regions, because Android's screen reader speaks new text only in live
 * regions. `collapsable: false` keeps the region, because React Native removes views that have no
 * style.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const { accessible, accessibilityRole, accessibilityLiveRegion }: AccessibilityProps = props;
  const region = accessibilityLiveRegion ?? (accessibilityRole === 'alert' ? 'polite' : undefined);
  // Changes in a view with `accessible={false}` are not announced, for example the spinner inside a
  // button.
  if (!region || accessible === false) return props;
  return { ...props, accessibilityLiveRegion: region, collapsable: false };
}
