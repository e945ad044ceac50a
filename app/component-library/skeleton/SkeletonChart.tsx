/*
 * Draws a title bar above a row that holds three axis labels and six groups. Each group is a pair
 * of bars, 85 and 66 high, with a label below. The row aligns its children at the bottom, so the
 * axis and the groups share a lower edge.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonBox } from './SkeletonBox';
import { topCorners } from './topCorners';

/**
 * Used only as keys; adding a name adds another pair of bars.
 */
const GROUPS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth'];

/** The placeholder for a chart with a title, an axis and pairs of bars. */
export const SkeletonChart = (frame: BoxProps) => (
  <Box pv={3} ph={2.5} backgroundColor="qz-color-fill-default" width="100%" {...frame}>
    <SkeletonBar width={81} height={24} />
    <Row width="100%" mt={3} alignItems="flex-end" justifyContent="space-between">
      <Box mr={4}>
        <SkeletonBar width={25} height={15} />
        <SkeletonBar width={25} height={15} mv={3.5} />
        <SkeletonBar width={25} height={15} mb={2.5} />
      </Box>
      {GROUPS.map((group) => (
        <Box key={group} alignItems="center">
          <Row alignItems="flex-end" mb={1.5}>
            <SkeletonBox width={8} height={85} borderRadius={topCorners} mr={0.25} />
            <SkeletonBox width={8} height={66} borderRadius={topCorners} />
          </Row>
          <SkeletonBar width={25} height={15} />
        </Box>
      ))}
    </Row>
  </Box>
);
