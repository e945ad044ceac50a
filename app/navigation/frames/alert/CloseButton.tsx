/*
 * Renders a labelled close icon and passes the remaining props to the box around it, where they
 * override the default margin and padding.
 */
import type { ComponentProps } from 'react';
import { Box, Icon, Pressable, type ColorName } from '~/component-library';

interface Props extends Omit<ComponentProps<typeof Box>, 'children' | 'color'> {
  onPress: () => void;
  color?: ColorName;
}

/**
 * Widens the touch area by 12 on three sides and by 12 + 16 = 28 at the top.
 */
const EDGE = 12;

export function CloseButton({ onPress, color, ...box }: Props) {
  return (
    <Pressable
      actsAtOnce
      accessibilityRole="button"
      accessibilityLabel="Close dialog"
      accessibilityHint="Press to close dialog window"
      hitSlop={{ top: EDGE + 16, right: EDGE, bottom: EDGE, left: EDGE }}
      onPress={onPress}
    >
      <Box mt={-1} ph={1} pb={1} {...box}>
        <Icon name="close" color={color} />
      </Box>
    </Pressable>
  );
}
