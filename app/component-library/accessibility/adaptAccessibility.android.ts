import type { AccessibilityProps } from 'react-native';

/**
 * Makes sure that TalkBack reads messages as they appear. Browsers do so for each alert, but Android
 * only for live regions. React Native leaves a view without a look of its own out of the native tree,
 * even if it is a live region. All else is native.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const { accessibilityRole, accessibilityLiveRegion }: AccessibilityProps = props;
  const region = accessibilityLiveRegion ?? (accessibilityRole === 'alert' ? 'polite' : undefined);
  return region ? { ...props, accessibilityLiveRegion: region, collapsable: false } : props;
}
