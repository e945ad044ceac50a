import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { Row } from '../../primitives/Row';
import { SkeletonBar } from '../SkeletonBar';
import { SkeletonScreen } from '../SkeletonScreen';
import { SkeletonRows } from './SkeletonRows';

/**
 * The placeholder for the list of all recurring charges. Its first two rows are translucent,
 * because they are on a colored background.
 */
export const RecurringAll = () => (
  <SkeletonScreen accessibilityLabel="The All Recurring Subscriptions tab is currently loading">
    <Box pt={5}>
      <Box mh={2} mb={3}>
        <SkeletonBar width="100%" height={48} opacity={0.3} />
      </Box>
      <Row justifyContent="space-between" mh={2} mb={2}>
        <SkeletonBar width="35%" height={18} opacity={0.3} />
        <SkeletonBar width="25%" height={18} opacity={0.3} />
      </Row>
      <Card mh={2}>
        <SkeletonRows count={9} variant="b" />
      </Card>
    </Box>
  </SkeletonScreen>
);
