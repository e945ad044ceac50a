/*
 * Renders an arrow as a header button, with the padding and extra touch area around the icon. The
 * direction only selects the icon, and the remaining props style it.
 */
import { Icon, type IconProps } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';

type Direction = 'left' | 'right' | 'top' | 'bottom';

const ICONS: Record<Direction, IconName> = {
  left: 'arrowBack',
  right: 'arrowForward',
  top: 'arrowUpward',
  bottom: 'arrowDownward',
};

interface Props extends Omit<IconProps, 'name'> {
  onPress?: () => void;
  direction?: Direction;
}

/**
 * A direction outside the type, which can occur at run time, falls back to the left arrow.
 */
export const HeaderArrow = ({ onPress, direction = 'left', ...icon }: Props) => (
  <Pressable
    actsAtOnce
    accessibilityLabel="Back button"
    accessibilityHint="Press to navigate back to the previous screen"
    hitSlop={10}
    onPress={onPress}
  >
    <Box pv={2}>
      <Icon name={ICONS[direction] ?? ICONS.left} {...icon} />
    </Box>
  </Pressable>
);
