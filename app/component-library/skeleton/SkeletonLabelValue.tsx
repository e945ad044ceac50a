/*
 * Stacks a short bar above a wider, taller one; the caller's props go to the outer box.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonBar } from './SkeletonBar';

export const SkeletonLabelValue = (frame: BoxProps) => (
  <Box {...frame}>
    <SkeletonBar width={72} height={16} mb={1.5} />
    <SkeletonBar width={116} height={24} />
  </Box>
);
