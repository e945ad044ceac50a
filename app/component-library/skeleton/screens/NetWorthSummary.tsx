/*
 * Stacks three cards in the busy screen frame: a graph, three content rows and a credit score
 * card, with a heading before the second and the third. Unlike the assets and debt tabs, it builds
 * its own layout, so a change to `NetWorthHistory` does not reach it.
 */
import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { SkeletonCardHeading } from '../SkeletonCardHeading';
import { SkeletonCreditScoreCard } from '../SkeletonCreditScoreCard';
import { SkeletonGraph } from '../SkeletonGraph';
import { SkeletonScreen } from '../SkeletonScreen';
import { SkeletonRows } from './SkeletonRows';

export const NetWorthSummary = () => (
  <SkeletonScreen accessibilityLabel="The Net Worth Summary tab is currently loading">
    <Box flex={1} mt={4} ph={2}>
      <Card>
        <SkeletonGraph variant="b" />
      </Card>
      <SkeletonCardHeading mt={3} />
      <Card>
        <SkeletonRows count={3} variant="a" />
      </Card>
      <SkeletonCardHeading mt={3} />
      <Card>
        <SkeletonCreditScoreCard />
      </Card>
    </Box>
  </SkeletonScreen>
);
