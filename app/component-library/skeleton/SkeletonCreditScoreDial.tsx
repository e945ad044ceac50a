/*
 * Draws a large gauge with text bars and a pill below it. The negative top margin moves these up
 * into the open half of the ring.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { GaugeDrawing } from './GaugeDrawing';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonBox } from './SkeletonBox';
import { SkeletonPill } from './SkeletonPill';

/**
 * With `rounded="all"`, the drawing shortens each band by about 2.4 degrees per end to make room
 * for the round caps, so the visible gaps stay at 3, 5 and 4 degrees.
 */
const BANDS = [
  [180, 83],
  [80, 61],
  [56, 20],
  [16, 0],
] as const;

export const SkeletonCreditScoreDial = (frame: BoxProps) => (
  <Box
    ph={3}
    pv={2.5}
    backgroundColor="qz-color-fill-default"
    alignItems="center"
    width="100%"
    {...frame}
  >
    <SkeletonBox width={222} height={112} backgroundColor="transparent">
      <GaugeDrawing
        width={222}
        height={112}
        radius={111}
        thickness={9}
        bands={BANDS}
        rounded="all"
      />
    </SkeletonBox>
    <Box mt={-9} alignItems="center">
      <SkeletonBar width={44} height={23} mb={1} />
      <SkeletonBar width={64} height={40} />
      <SkeletonPill width={88} height={32} mv={1.5} />
      <SkeletonBar width={180} height={24} />
    </Box>
  </Box>
);
