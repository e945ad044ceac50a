import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { SkeletonCardHeading } from '../SkeletonCardHeading';
import { SkeletonGraph } from '../SkeletonGraph';
import { SkeletonScreen } from '../SkeletonScreen';
import { SkeletonRows } from './SkeletonRows';

/** The placeholder for a graph above a list of accounts. */
export const NetWorthHistory = ({ accessibilityLabel }: { accessibilityLabel: string }) => (
  <SkeletonScreen accessibilityLabel={accessibilityLabel}>
    <Box mt={4} mh={2}>
      <Card>
        <SkeletonGraph variant="b" />
      </Card>
      <SkeletonCardHeading mt={3} />
      <Card>
        <SkeletonRows count={9} variant="b" />
      </Card>
    </Box>
  </SkeletonScreen>
);
