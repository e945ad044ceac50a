/*
 * Provides the pressable base that the specific header buttons build on.
 * `ScreenHeaderButton_Deprecated` splits its props: the press and accessibility props go to
 * `Pressable`, and the remaining layout props go to the outer `Box`. `Pressable` reports each
 * change of the pressed state, which dims the inner box around `Content`.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { Icon, type IconProps } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { isExitIcon } from '../pressable/isExitIcon';
import { Pressable } from '../pressable/Pressable';
import { Box, type BoxProps } from '../primitives/Box';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';

type PressProps = Pick<
  ComponentProps<typeof Pressable>,
  | 'onPress'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'hitSlop'
  | 'testID'
  | 'ref'
>;

/**
 * Leaves `color` out of the box props, because here it colors the icon or the label and not the
 * box.
 */
export interface ScreenHeaderButtonProps
  extends PressProps, Omit<BoxProps, keyof PressProps | 'color'> {
  icon?: IconName | IconProps | undefined;
  label?: string | undefined;
  color?: ColorName | undefined;
  children?: ReactNode;
}

const PADDING = 0.75;
// Enlarges the touch area, so that even the smallest button is large enough for a finger.
const HIT_SLOP = 4;
const PRESSED = { opacity: 0.2 };

/**
 * Custom children win over an icon, and an icon wins over a label. An icon given as an object is
 * spread after `color`, so a color of its own replaces the button's.
 */
function Content({ icon, label, color, children }: ScreenHeaderButtonProps) {
  if (children) return children;
  if (typeof icon === 'string') return <Icon name={icon} color={color} />;
  if (icon) return <Icon color={color} {...icon} />;
  return (
    <Text.LabelRegular color={color} style={{ paddingRight: 8 }}>
      {label}
    </Text.LabelRegular>
  );
}

/**
 * A header button with an icon, a text or custom content. More specific buttons, such as the back
 * button, use it.
 */
export function ScreenHeaderButton_Deprecated({
  icon,
  label,
  color,
  children,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
  hitSlop = HIT_SLOP,
  testID,
  ref,
  ...box
}: ScreenHeaderButtonProps) {
  // Kept here because `pressedStyle="custom"` leaves the pressed look to this component.
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Pressable
      ref={ref}
      pressedStyle="custom"
      actsAtOnce={isExitIcon(icon)}
      onPressChanged={setIsPressed}
      {...{ onPress, accessibilityLabel, accessibilityHint, accessibilityRole, hitSlop, testID }}
    >
      <Box
        p={PADDING}
        borderRadius={
          icon ? 'qz-dimension-border-radius-round' : 'qz-dimension-border-radius-small'
        }
        {...box}
      >
        <Box
          height={24}
          alignItems="center"
          justifyContent="center"
          style={isPressed ? PRESSED : undefined}
        >
          <Content icon={icon} label={label} color={color}>
            {children}
          </Content>
        </Box>
      </Box>
    </Pressable>
  );
}
