/*
 * Draws three equal columns, each a tall bar with a short label below. A caller can replace the
 * background and the width, but not the vertical padding or the centering.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonBox } from './SkeletonBox';
import { topCorners } from './topCorners';

/**
 * Only the middle column gets `ph`, which creates the gaps on both of its sides.
 */
const Column = ({ ph }: { ph?: number }) => (
  <Box alignItems="center" ph={ph}>
    <SkeletonBox width={64} height={120} borderRadius={topCorners} mb={1} />
    <SkeletonBar width={36} height={21} />
  </Box>
);

/** The placeholder for a chart with three labeled bars. */
export const SkeletonBarGraph = (frame: BoxProps) => (
  <Box
    backgroundColor="qz-color-fill-default"
    width="100%"
    {...frame}
    justifyContent="center"
    pv={2}
  >
    <Row justifyContent="center" ph={2}>
      <Column />
      <Column ph={2} />
      <Column />
    </Row>
  </Box>
);
