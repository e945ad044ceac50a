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

// One line of text is less than a finger needs.
const HIT_SLOP = { top: 12, bottom: 12, left: 8, right: 8 };

/** An underlined text that can be pressed, or a plain one beside an icon. */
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
    // Not `isDisabled`: a disabled link is still found by the screen reader.
    disabled={isDisabled}
  >
    {({ isPressed }) => <LinkNode isDisabled={isDisabled} {...node} isPressed={isPressed} />}
  </Pressable>
);
