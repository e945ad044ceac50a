import { useState, type ReactNode } from 'react';
import { Box, SkeletonBox } from '~/component-library';

interface Props {
  isLoading: boolean;
  children: ReactNode;
}

/** Keeps the height of a card while its data loads, so that the content below does not move. */
export function KeptHeight({ isLoading, children }: Props) {
  const [height, setHeight] = useState(0);
  if (!isLoading) {
    return (
      <Box onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</Box>
    );
  }
  return height > 0 ? (
    <Box p={2} backgroundColor="qz-color-surface-subtle" style={{ height }}>
      <SkeletonBox flex={1} borderRadius="qz-dimension-border-radius-large" />
    </Box>
  ) : null;
}
