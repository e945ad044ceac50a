import { useState } from 'react';
import { Box } from '../primitives/Box';
import type { ColorName } from '../tokens/ColorName';
import { HeaderButton_Deprecated, type HeaderButtonProps } from './HeaderButton_Deprecated';

interface Props extends HeaderButtonProps {
  backgroundColor?: ColorName;
  onLayoutDone?: () => void;
}

/**
 * A header button that keeps its first width, so that the header does not move when the label
 * changes.
 */
export function FixedWidthHeaderButton_Deprecated({
  backgroundColor,
  onLayoutDone,
  ...button
}: Props) {
  const [width, setWidth] = useState<number>();
  return (
    <Box
      width={width}
      backgroundColor={backgroundColor}
      onLayout={(event) => {
        if (width !== undefined) return;
        setWidth(event.nativeEvent.layout.width);
        onLayoutDone?.();
      }}
    >
      <HeaderButton_Deprecated {...button} />
    </Box>
  );
}
