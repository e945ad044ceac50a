import { Box, type BoxProps } from '../primitives/Box';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonPill } from './SkeletonPill';

/** The placeholder for the small card of a recurring charge. */
export const SkeletonSubscriptionCard = (frame: BoxProps) => (
  <Box pt={3} pb={1} backgroundColor="qz-color-fill-default" width="100%" maxWidth={123} {...frame}>
    <Box ph={4} alignItems="center">
      <SkeletonPill width={40} height={40} />
      <SkeletonBar width={43} height={16} mv={1} />
      <SkeletonBar width={57} height={20} />
    </Box>
    <Box
      width="100%"
      pt={1}
      mt={1}
      bt={1}
      borderStyle="solid"
      borderColor="qz-component-skeletonLoader-default"
      alignItems="center"
    >
      <SkeletonBar width={43} height={16} />
    </Box>
  </Box>
);
