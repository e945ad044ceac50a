/*
 * Draws a pill 48 high inside padding that `frame` can't replace.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonPill } from './SkeletonPill';

export const SkeletonCardFooterButton = (frame: BoxProps) => (
  <Box {...frame}>
    <Box p={2}>
      <SkeletonPill width="100%" height={48} />
    </Box>
  </Box>
);
