/*
 * Draws grey shapes in place of the learning screen while it loads: a title bar, three fanned
 * cards and two carousels. Screen readers get the whole as one element with a single label.
 */
import { Box, Row, SkeletonBox, SkeletonCardHeading } from '~/component-library';
import { FinEdCenterCarouselSkeleton } from '~/components/dashboard/loaders';

/**
 * The outer cards tilt away from the middle and sit lower: -1 gives 20 down and -10deg, 0 leaves
 * the card straight.
 */
const turned = (side: number) => ({
  transform: [{ translateY: Math.abs(side) * 20 }, { rotate: `${side * 10}deg` }],
});

export const LearningSkeleton = () => (
  <Box
    flex={1}
    pt={2}
    gap={4}
    overflow="hidden"
    accessible
    accessibilityLabel="Loading in progress"
  >
    <SkeletonBox
      alignSelf="center"
      width={260}
      height={50}
      borderRadius="qz-dimension-border-radius-medium"
    />
    <Row justifyContent="center" gap={4} mb={2}>
      {[-1, 0, 1].map((side) => (
        <Box key={side} style={turned(side)}>
          <SkeletonBox width={210} height={280} borderRadius="qz-dimension-border-radius-large" />
        </Box>
      ))}
    </Row>
    {[123, 300].map((itemWidth) => (
      <Box key={itemWidth} pl={2}>
        <SkeletonCardHeading />
        <FinEdCenterCarouselSkeleton itemWidth={itemWidth} itemHeight={138} count={6} />
      </Box>
    ))}
  </Box>
);
