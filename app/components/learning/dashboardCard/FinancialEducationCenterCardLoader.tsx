/*
 * Draws the placeholder for the learning card: a heading and a row of boxes in place of the cards.
 */
import { Box, Row, SkeletonBox, SkeletonCardHeading } from '~/component-library';

/**
 * The defaults suit the dashboard; other carousels can pass their own size and count. Boxes that
 * do not fit are cut off, not wrapped.
 */
export const FinEdCenterCarouselSkeleton = ({ itemWidth = 194, itemHeight = 276, count = 4 }) => (
  <Row gap={2} overflow="hidden">
    {Array.from({ length: count }, (_, index) => (
      <SkeletonBox
        key={index}
        width={itemWidth}
        height={itemHeight}
        borderRadius="qz-dimension-border-radius-large"
      />
    ))}
  </Row>
);

export const FinancialEducationCenterCardLoader = () => (
  <Box ml={2} mb={3}>
    <SkeletonCardHeading />
    <FinEdCenterCarouselSkeleton />
  </Box>
);
