import type { AccessibilityProps } from 'react-native';

/**
 * Turns alerts into live regions, because TalkBack, Android's screen reader, speaks new text only
 * in those. `collapsable` is false, because React Native would otherwise leave unstyled views out
 * of the native tree.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const { accessible, accessibilityRole, accessibilityLiveRegion }: AccessibilityProps = props;
  const region = accessibilityLiveRegion ?? (accessibilityRole === 'alert' ? 'polite' : undefined);
  // A view with `accessible={false}` stays silent, for example the spinner inside a button.
  if (!region || accessible === false) return props;
  return { ...props, accessibilityLiveRegion: region, collapsable: false };
}
