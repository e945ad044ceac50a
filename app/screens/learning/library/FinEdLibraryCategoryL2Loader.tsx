/*
 * Draws grey placeholders in the layout of the category screen while its content loads: one large
 * card, then two rows with a square image.
 */
import {
  Box,
  Row,
  SkeletonBox,
  SkeletonLargeText,
  SkeletonLineOfText,
  type BoxProps,
} from '~/component-library';
import { FIN_ED_HORIZONTAL_CARD_IMAGE_DIMENSIONS as SIDE } from '~/models/learning/vocabulary';

const RADIUS = 'qz-dimension-border-radius-medium';
/**
 * `satisfies` checks the names and values against `BoxProps` but keeps the narrower type, so the
 * object can be spread into both `Box` and `Row`.
 */
const CARD = {
  p: 1,
  gap: 2,
  borderRadius: RADIUS,
  backgroundColor: 'qz-color-fill-default',
} satisfies BoxProps;

const Texts = () => (
  <Box flex={1} pv={1} gap={1} justifyContent="space-between">
    <SkeletonLineOfText width={75} />
    <SkeletonLargeText />
    <SkeletonLineOfText width={100} />
  </Box>
);

/**
 * `accessible` joins the placeholders into one element, so a screen reader announces only the
 * label.
 */
export const FinEdLibraryCategoryL2Loader = () => (
  <Box p={2} gap={2} accessible accessibilityLabel="Loading in progress">
    <Box {...CARD} height={450}>
      <SkeletonBox height={275} borderRadius={RADIUS} />
      <Texts />
    </Box>
    {[1, 2].map((key) => (
      <Row key={key} {...CARD}>
        <SkeletonBox width={SIDE} height={SIDE} borderRadius={RADIUS} />
        <Texts />
      </Row>
    ))}
  </Box>
);
