/*
 * Builds the screen from top to bottom: two summary tiles side by side, a chart, four round
 * buttons and a card of rows. The tiles and the chart are local components without props or state.
 * `SkeletonScreen` gives the whole one loading text and measures how long it is visible, so the
 * parts do neither themselves.
 */
import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { Row } from '../../primitives/Row';
import { SkeletonBar } from '../SkeletonBar';
import { SkeletonBox } from '../SkeletonBox';
import { SkeletonPill } from '../SkeletonPill';
import { SkeletonScreen } from '../SkeletonScreen';
import { topCorners } from '../topCorners';
import { SkeletonRows } from './SkeletonRows';

const LARGE = 'qz-dimension-border-radius-large';
/**
 * Counterpart of `topCorners`. The upper box of a chart column uses that one and the lower box
 * this one, so together they look like a single bar in two segments with a small gap.
 */
const BOTTOM_CORNERS = {
  bottomLeft: 'qz-dimension-border-radius-small',
  bottomRight: 'qz-dimension-border-radius-small',
} as const;
/**
 * One chart column per entry; the values serve only as keys.
 */
const MONTHS = [1, 2, 3, 4, 5];
const ACTIONS = [1, 2, 3, 4];

/**
 * Takes an equal share of its row through `flex={1}`, so two tiles split the width that the gap
 * leaves.
 */
const SummaryTile = () => (
  <Box flex={1} backgroundColor="qz-color-fill-translucent" borderRadius={LARGE} pv={1.5} ph={2}>
    <SkeletonBar width={50} height={19} mb={1} />
    <SkeletonBar width={101} height={19} />
  </Box>
);

/**
 * The columns share the width left over by the three short bars at the right. All columns have the
 * same heights, 19 above 69, so the chart suggests no real amounts. Both sides align at the
 * bottom, and the padding under the right side lifts its lowest bar off that edge.
 */
const Chart = () => (
  <Box
    backgroundColor="qz-color-fill-default"
    borderRadius={LARGE}
    mt={1}
    mh={2}
    ph={2.5}
    pv={3}
    gap={3}
  >
    <SkeletonBar width={81} height={25} />
    <Row alignItems="flex-end">
      <Row flex={1} justifyContent="space-between" pl={4} pr={2}>
        {MONTHS.map((month) => (
          <Box key={month} alignItems="center">
            <SkeletonBox width={25} height={19} borderRadius={topCorners} mb={0.25} />
            <SkeletonBox width={25} height={69} borderRadius={BOTTOM_CORNERS} mb={1.5} />
            <SkeletonBar width={25} height={15} />
          </Box>
        ))}
      </Row>
      <Box gap={3.5} pb={3}>
        <SkeletonBar width={25} height={15} />
        <SkeletonBar width={25} height={15} />
        <SkeletonBar width={25} height={15} />
      </Box>
    </Row>
  </Box>
);

/**
 * The placeholder for the list of all recurring charges, with totals, a monthly chart and quick
 * actions above it.
 */
export const RecurringAllSubManagementV2 = () => (
  <SkeletonScreen accessibilityLabel="The All Recurring Subscriptions tab is currently loading">
    <Row gap={2} p={2}>
      <SummaryTile />
      <SummaryTile />
    </Row>
    <Chart />
    <Row justifyContent="center" gap={3} pv={3}>
      {ACTIONS.map((action) => (
        <SkeletonPill
          key={action}
          width={57}
          height={57}
          backgroundColor="qz-color-fill-default"
          shadow="shadow03"
        />
      ))}
    </Row>
    <Card mh={2}>
      <Box m={2}>
        <SkeletonPill width="100%" height={38} />
      </Box>
      <SkeletonBox width="100%" height={31} />
      <SkeletonRows count={3} variant="b" />
    </Card>
  </SkeletonScreen>
);
