import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

export type HostPressableProps = ComponentProps<typeof Pressable> & {
  /** Activation by the screen reader. */
  onAccessibilityTap?: (() => void) | undefined;
};

/** Fingers press it all the same. */
const UNEXPOSED = { focusable: false, importantForAccessibility: 'no' } as const;

/**
 * The platform's pressable view. React Native makes each one clickable, even if it isn't accessible.
 * TalkBack would treat it as a button that is named by all texts inside it, and skip these texts. A
 * disabled control stays known to TalkBack.
 */
export const HostPressable = (props: HostPressableProps) => (
  <Pressable {...props} {...(props.accessible === false && !props.disabled && UNEXPOSED)} />
);
