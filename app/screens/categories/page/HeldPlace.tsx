import { useState, type ReactNode } from 'react';
import { Box, SkeletonBox } from '~/component-library';

interface Props {
  isLoading: boolean;
  children: ReactNode;
}

/** While a card's figures load, its place stays as high as it was: nothing below it moves. */
export function HeldPlace({ isLoading, children }: Props) {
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
