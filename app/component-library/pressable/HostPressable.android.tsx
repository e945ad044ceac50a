import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

export type HostPressableProps = ComponentProps<typeof Pressable> & {
  /** Called when a screen reader activates the control. */
  onAccessibilityTap?: (() => void) | undefined;
};

/** Hides a view from TalkBack and from connected keyboards. Fingers can still press it. */
const UNEXPOSED = { focusable: false, importantForAccessibility: 'no' } as const;

/**
 * Hides a pressable with `accessible={false}` from TalkBack, which would otherwise read all texts
 * inside it as one button. A disabled control is not hidden, so that TalkBack announces it.
 */
export const HostPressable = (props: HostPressableProps) => (
  <Pressable {...props} {...(props.accessible === false && !props.disabled && UNEXPOSED)} />
);
