import type { ReactNode } from 'react';
import { Box, Pressable, Text } from '~/component-library';

interface Props {
  caption: string;
  isSelected: boolean;
  isRaised?: boolean;
  width?: number;
  onPress: () => void;
  children: ReactNode;
}

/**
 * A picture above a caption. Screen readers announce a button instead of a radio button, because
 * the user need not confirm the choice.
 */
export const ChoiceTile = ({
  caption,
  isSelected,
  isRaised = false,
  width = 100,
  onPress,
  children,
}: Props) => (
  <Pressable accessibilityRole="button" accessibilityLabel={caption} onPress={onPress}>
    <Box
      width={width}
      minHeight={114}
      p={1}
      gap={1}
      alignItems="center"
      justifyContent="center"
      shadow={isRaised && 'shadow03'}
      borderWidth={2}
      borderColor={isSelected ? 'qz-color-border-bold' : 'qz-color-border-default'}
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor={isRaised ? 'qz-color-fill-default' : 'qz-color-surface-default'}
    >
      {children}
      <Text.CaptionRegular align="center">{caption}</Text.CaptionRegular>
    </Box>
  </Pressable>
);
