import type { ComponentProps, ReactNode } from 'react';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';

interface Props extends Pick<
  ComponentProps<typeof Pressable>,
  | 'onPress'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityState'
  | 'hitSlop'
  | 'testID'
> {
  narrow?: boolean;
  children: ReactNode;
}

/** Adds the spacing and the touch area of a text button in a header. */
export const BaseButton_Deprecated = ({ narrow = false, children, ...press }: Props) => (
  // Enlarges the touch area, because a line of text is too small for a finger.
  <Pressable mh={1} ph={1} pv={narrow ? 0 : 1} hitSlop={narrow ? 10 : 2} {...press}>
    <Box height={24} alignItems="center" justifyContent="center">
      {children}
    </Box>
  </Pressable>
);
