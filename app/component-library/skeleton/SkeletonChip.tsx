/*
 * Draws one pill, 69 by 32, in a box that takes `frame`.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonPill } from './SkeletonPill';

export const SkeletonChip = (frame: BoxProps) => (
  <Box {...frame}>
    <SkeletonPill width={69} height={32} />
  </Box>
);
