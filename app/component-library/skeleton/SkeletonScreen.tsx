import type { ReactNode } from 'react';
import { Box } from '../primitives/Box';
import { useLoadingPerformanceSpan } from './useLoadingPerformanceSpan';

interface Props {
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  children?: ReactNode;
}

const BUSY = { busy: true };

/** Contains the placeholders of a whole screen, and gives them a common text for screen readers. */
export function SkeletonScreen({
  accessibilityLabel = 'Screen is currently loading',
  accessibilityHint,
  children,
}: Props) {
  useLoadingPerformanceSpan('SkeletonScreen');
  return (
    <Box
      flex={1}
      accessible
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityState={BUSY}
    >
      {children}
    </Box>
  );
}
