import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

export type HostPressableProps = ComponentProps<typeof Pressable> & {
  /** Activation by the screen reader. */
  onAccessibilityTap?: (() => void) | undefined;
};

/** Hides a view from TalkBack and from connected keyboards. Fingers can still press it. */
const UNEXPOSED = { focusable: false, importantForAccessibility: 'no' } as const;

/**
 * The platform's pressable view. React Native makes each one clickable, even if it isn't accessible.
 * TalkBack would read all texts inside it as the name of one button. A disabled control is not
 * accessible either, but stays known to TalkBack.
 */
export const HostPressable = (props: HostPressableProps) => (
  <Pressable {...props} {...(props.accessible === false && !props.disabled && UNEXPOSED)} />
);
