import type { AccessibilityProps } from 'react-native';

/**
 * Makes TalkBack read messages as they appear. Browsers do so for each alert, but Android only for live
 * regions. `collapsable` must be false, because React Native leaves a view without a style of its own out
 * of the native tree.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const { accessible, accessibilityRole, accessibilityLiveRegion }: AccessibilityProps = props;
  const region = accessibilityLiveRegion ?? (accessibilityRole === 'alert' ? 'polite' : undefined);
  // With `accessible={false}`, a view stays silent, such as a spinner inside a button.
  if (!region || accessible === false) return props;
  return { ...props, accessibilityLiveRegion: region, collapsable: false };
}
