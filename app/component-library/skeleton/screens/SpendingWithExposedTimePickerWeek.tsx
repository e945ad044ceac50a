/*
 * Stacks four chips, six week tiles, a legend, a card of three rows and a card with the spending
 * ring. The legend shows its final text and colors, since its words are constants that need no
 * loaded data. No part holds state; the screen tells each `WeekTile` only whether it is the
 * highlighted one.
 */
import { Card } from '../../card/Card';
import { DotPatternBackground } from '../../gradient/DotPatternBackground';
import { Box } from '../../primitives/Box';
import { Row } from '../../primitives/Row';
import { Text } from '../../text/Text';
import { SkeletonBar } from '../SkeletonBar';
import { SkeletonCardHeading } from '../SkeletonCardHeading';
import { SkeletonChip } from '../SkeletonChip';
import { SkeletonScreen } from '../SkeletonScreen';
import { SkeletonSpendingBreakdown } from '../SkeletonSpendingBreakdown';
import { SkeletonRows } from './SkeletonRows';

const ROUND = 'qz-dimension-border-radius-round';
/**
 * Must run from 1 without gaps: the tile whose number equals the length, 6, is highlighted.
 */
const WEEKS = [1, 2, 3, 4, 5, 6];

/**
 * Two bars stand on a common baseline, the second at 70% of the first: 52 * 0.7 = 36.4. The
 * thicker border of the chosen tile does not change its outer size, because React Native counts
 * borders within width and height.
 */
const WeekTile = ({ isChosen }: { isChosen: boolean }) => (
  <Box
    width={56}
    height={88}
    ml={1}
    borderRadius="qz-dimension-border-radius-small"
    borderWidth={isChosen ? 2 : 1}
    borderColor={isChosen ? 'qz-color-border-alwaysLight' : 'qz-color-border-translucent'}
    alignItems="center"
    justifyContent="center"
  >
    <Row alignItems="flex-end" gap={0.5}>
      <SkeletonBar width={8} height={52} />
      <SkeletonBar width={8} height={36.4} />
    </Row>
    <SkeletonBar width={24} height={10} mt={1} />
  </Box>
);

/**
 * Both markers are 8 by 8 and round, the first a plain fill and the second a
 * `DotPatternBackground`. The screen frame is one accessible element with its own label, so screen
 * readers announce that label rather than these words.
 */
const Legend = () => (
  <Row alignItems="center" justifyContent="center" ph={2} mt={1}>
    <Box
      width={8}
      height={8}
      borderRadius={ROUND}
      backgroundColor="qz-color-fill-alwaysLight"
      mr={1}
    />
    <Text.CaptionRegular color="qz-color-text-alwaysLight" mr={1.5}>
      Income
    </Text.CaptionRegular>
    <DotPatternBackground width={8} height={8} borderRadius={ROUND} mr={1} />
    <Text.CaptionRegular color="qz-color-text-alwaysLight">Total Spend</Text.CaptionRegular>
  </Row>
);

/**
 * The frame adds no side margins, so each card brings its own. The heading sits in a box with the
 * same margin to line up with them.
 */
export const SpendingWithExposedTimePickerWeek = () => (
  <SkeletonScreen accessibilityLabel="The Spending tab is currently loading">
    <Row justifyContent="center" gap={1} mt={1} mb={3}>
      <SkeletonChip />
      <SkeletonChip />
      <SkeletonChip />
      <SkeletonChip />
    </Row>
    <Row justifyContent="flex-end" mr={2}>
      {WEEKS.map((week) => (
        <WeekTile key={week} isChosen={week === WEEKS.length} />
      ))}
    </Row>
    <Legend />
    <Card mh={2} mt={3}>
      <SkeletonRows count={3} variant="b" />
    </Card>
    <Box mh={2}>
      <SkeletonCardHeading mt={3} />
    </Box>
    <Card mh={2}>
      <SkeletonSpendingBreakdown />
    </Card>
  </SkeletonScreen>
);
