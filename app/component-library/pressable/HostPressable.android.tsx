import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

export type HostPressableProps = ComponentProps<typeof Pressable> & {
  /** Activation by the screen reader. */
  onAccessibilityTap?: (() => void) | undefined;
};

/** The platform's pressable view. */
export const HostPressable = (props: HostPressableProps) => <Pressable {...props} />;
