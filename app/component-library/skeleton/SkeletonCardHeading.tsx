/*
 * Draws one short bar at the top left; `frame` can't change that alignment.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonBar } from './SkeletonBar';

export const SkeletonCardHeading = (frame: BoxProps) => (
  <Box width="100%" {...frame} alignItems="flex-start" justifyContent="flex-start">
    <SkeletonBar width={82} height={17} ml={1} mb={2} />
  </Box>
);
