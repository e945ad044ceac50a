import type { AccessibilityProps } from 'react-native';

/**
 * Makes sure that TalkBack reads messages as they appear. Browsers do so for each alert, but Android
 * only for live regions. React Native leaves a view without a look of its own out of the native tree,
 * even if it is a live region. All else is native.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const { accessible, accessibilityRole, accessibilityLiveRegion }: AccessibilityProps = props;
  const region = accessibilityLiveRegion ?? (accessibilityRole === 'alert' ? 'polite' : undefined);
  // A spinner inside a button leaves it to the button to speak.
  if (!region || accessible === false) return props;
  return { ...props, accessibilityLiveRegion: region, collapsable: false };
}
