import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonBox } from './SkeletonBox';

/** The placeholder for a strip that separates two groups of rows. */
export const SkeletonSpacer = ({ height = 8, ...frame }: BoxProps) => (
  <Box {...frame} height={height}>
    <SkeletonBox width="100%" height={height} />
  </Box>
);
