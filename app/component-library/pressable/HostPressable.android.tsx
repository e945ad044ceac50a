import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

export type HostPressableProps = ComponentProps<typeof Pressable> & {
  /** Called when a screen reader activates the control. */
  onAccessibilityTap?: (() => void) | undefined;
};

/** Hides a view from TalkBack and from connected keyboards. Fingers can still press it. */
const UNEXPOSED = { focusable: false, importantForAccessibility: 'no' } as const;

/**
 * Android's pressable view. React Native makes it clickable even if it is not accessible. TalkBack
 * would then read all texts inside it as the name of one button. Disabled controls stay exposed, so
 * that TalkBack announces them.
 */
export const HostPressable = (props: HostPressableProps) => (
  <Pressable {...props} {...(props.accessible === false && !props.disabled && UNEXPOSED)} />
);
