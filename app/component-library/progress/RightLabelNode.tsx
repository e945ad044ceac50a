/*
 * Renders the right caption under a progress bar, as right-aligned text or as the given element.
 * Unlike the left caption, it does not grow and takes only the width it needs.
 */
import type { ReactNode } from 'react';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';

interface Props {
  labelRight?: ReactNode;
  textColor: ColorName;
}

export function RightLabelNode({ labelRight, textColor }: Props) {
  if (!labelRight) return null;
  return (
    <Box flexShrink={1}>
      {typeof labelRight === 'object' ? (
        labelRight
      ) : (
        <Text.CaptionRegular color={textColor} numberOfLines={2} align="right">
          {labelRight}
        </Text.CaptionRegular>
      )}
    </Box>
  );
}
