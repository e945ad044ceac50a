/*
 * Draws one full-width bar, 21 high, in a box that takes the caller's props.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonBar } from './SkeletonBar';

export const SkeletonLineOfText = (frame: BoxProps) => (
  <Box {...frame}>
    <SkeletonBar width="100%" height={21} />
  </Box>
);
