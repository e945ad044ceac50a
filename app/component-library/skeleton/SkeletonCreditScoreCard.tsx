/*
 * Draws a row with two text bars, a small gauge and three tall bars. The box around the gauge is
 * transparent, because it only adds the pulse and its default fill would cover the gaps between
 * the bands.
 */
import { Box } from '../primitives/Box';
import { Row, type RowProps } from '../primitives/Row';
import { GaugeDrawing } from './GaugeDrawing';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonBox } from './SkeletonBox';

/**
 * Degrees from the left end (180) to the right end (0). The bands leave gaps of 3, 5 and 3
 * degrees.
 */
const BANDS = [
  [180, 83],
  [80, 64],
  [59, 19],
  [16, 0],
] as const;

export const SkeletonCreditScoreCard = (frame: RowProps) => (
  <Row
    ph={3}
    pv={2.5}
    backgroundColor="qz-color-fill-default"
    alignItems="center"
    justifyContent="space-between"
    width="100%"
    {...frame}
  >
    <Box>
      <SkeletonBar width={63} height={23} mb={1} />
      <SkeletonBar width={86} height={23} />
    </Box>
    <SkeletonBox width={69} height={35} backgroundColor="transparent">
      <GaugeDrawing width={69} height={35} radius={34} thickness={7} bands={BANDS} rounded="feet" />
    </SkeletonBox>
    <Row>
      <SkeletonBar width={26} height={40} />
      <SkeletonBar width={26} height={40} mh={0.5} />
      <SkeletonBar width={26} height={40} />
    </Row>
  </Row>
);
