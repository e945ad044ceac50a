import { Pressable, type PressableProps } from '../pressable/Pressable';
import { LinkNode, type LinkNodeProps } from './LinkNode';

type PressProps = Pick<
  PressableProps,
  | 'onPress'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'testID'
  | 'hitSlop'
>;

export interface LinkProps
  extends PressProps, Omit<LinkNodeProps, 'isPressed' | keyof PressProps> {}

export const LinkMetricsConfig = {
  defaults: ['variant', 'isDisabled', 'accessibilityRole'],
  variant: 'primary',
  isDisabled: false,
  accessibilityRole: 'button',
} as const;

// Enlarges the touch area, because one line of text is too small for a finger.
const HIT_SLOP = { top: 12, bottom: 12, left: 8, right: 8 };

/** A text that can be pressed. It is underlined, unless it has an icon. */
export const Link = ({
  isDisabled = false,
  onPress,
  accessibilityRole = 'button',
  accessibilityLabel,
  accessibilityHint,
  testID,
  hitSlop = HIT_SLOP,
  ...node
}: LinkProps) => (
  <Pressable
    pressedStyle="custom"
    accessibilityRole={accessibilityRole}
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
    testID={testID}
    hitSlop={hitSlop}
    onPress={isDisabled ? undefined : onPress}
    // Passes `disabled` and not `isDisabled`, which would set `accessible` to false. Screen readers
    // must still announce a disabled link.
    disabled={isDisabled}
  >
    {({ isPressed }) => <LinkNode isDisabled={isDisabled} {...node} isPressed={isPressed} />}
  </Pressable>
);
