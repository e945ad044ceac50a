/*
 * Renders the left caption under a progress bar, either as text of up to two lines or as the given
 * element. It grows, which pushes the right caption to the far edge.
 */
import type { ReactNode } from 'react';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';

interface Props {
  labelLeft?: ReactNode;
  textColor: ColorName;
}

export function LeftLabelNode({ labelLeft, textColor }: Props) {
  if (!labelLeft) return null;
  return (
    <Box flexGrow={1} flexShrink={1} pr={1}>
      {typeof labelLeft === 'object' ? (
        labelLeft
      ) : (
        <Text.CaptionRegular color={textColor} numberOfLines={2}>
          {labelLeft}
        </Text.CaptionRegular>
      )}
    </Box>
  );
}
