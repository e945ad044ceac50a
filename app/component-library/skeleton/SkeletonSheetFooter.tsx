import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonPill } from './SkeletonPill';

/** The placeholder for the button at the bottom of a sheet. */
export const SkeletonSheetFooter = (frame: BoxProps) => (
  <Box ph={2} pb={4} {...frame}>
    <SkeletonPill width={327} height={48} />
  </Box>
);
