import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonBar } from './SkeletonBar';

/** The placeholder for a label above a value. */
export const SkeletonLabelValue = (frame: BoxProps) => (
  <Box {...frame}>
    <SkeletonBar width={72} height={16} mb={1.5} />
    <SkeletonBar width={116} height={24} />
  </Box>
);
