import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonBar } from './SkeletonBar';

/** The placeholder for a large amount or heading. */
export const SkeletonLargeText = (frame: BoxProps) => (
  <Box width="100%" {...frame}>
    <SkeletonBar width={160} height={40} />
  </Box>
);
