/*
 * Stacks a small bar at the right end, a full-width pill 6 high, and a row that pushes two equal
 * bars to its opposite ends. The caller's props reach only the outer box.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonPill } from './SkeletonPill';

export const SkeletonProgressBar = (frame: BoxProps) => (
  <Box {...frame}>
    <SkeletonBar width={60} height={16} alignSelf="flex-end" mb={0.75} />
    <SkeletonPill width="100%" height={6} mb={0.75} />
    <Row justifyContent="space-between">
      <SkeletonBar width={85} height={18} />
      <SkeletonBar width={85} height={18} />
    </Row>
  </Box>
);
