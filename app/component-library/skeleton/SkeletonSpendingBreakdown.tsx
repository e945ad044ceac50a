/*
 * Centers three bars inside a ring, with two more bars in a row beneath. The ring is a transparent
 * pill with a border; its absolute position takes it out of the layout, so it does not push the
 * bars away from the center.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonPill } from './SkeletonPill';

/**
 * Side of both the square and the ring in it. They must match: the ring starts at the top left
 * corner, so a smaller one would sit off-center around the bars.
 */
const SIZE = 290;

/** The placeholder for the ring of a month's spending, with amounts inside and buttons below. */
export const SkeletonSpendingBreakdown = (frame: BoxProps) => (
  <Box pt={4} backgroundColor="qz-color-fill-default" width="100%" alignItems="center" {...frame}>
    <Box width={SIZE} height={SIZE} alignItems="center" justifyContent="center">
      <SkeletonPill
        position="absolute"
        top={0}
        left={0}
        width={SIZE}
        height={SIZE}
        backgroundColor="transparent"
        borderWidth={8}
        borderColor="qz-component-skeletonLoader-default"
      />
      <SkeletonBar width={94} height={18} />
      <SkeletonBar width={78} height={18} mv={1} />
      <SkeletonBar width={116} height={30} />
    </Box>
    <Row pv={2.5} justifyContent="center">
      <SkeletonBar width={112} height={32} mr={1.5} />
      <SkeletonBar width={112} height={32} />
    </Row>
  </Box>
);
