/*
 * Shows a calendar card, a heading and six more cards within the busy screen frame. Each charge
 * has a card of its own here, whereas `RecurringAll` puts its rows into a single card.
 */
import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { SkeletonCalendar } from '../SkeletonCalendar';
import { SkeletonCardHeading } from '../SkeletonCardHeading';
import { SkeletonContentRow } from '../SkeletonContentRow';
import { SkeletonScreen } from '../SkeletonScreen';

/**
 * The length sets the number of cards; the values are keys and must be distinct.
 */
const CHARGES = [1, 2, 3, 4, 5, 6];

/** The placeholder for the recurring charges of the next days. */
export const RecurringUpcoming = () => (
  <SkeletonScreen accessibilityLabel="The Upcoming Recurring Subscriptions tab is currently loading">
    <Box mh={2}>
      <Card mt={4}>
        <SkeletonCalendar />
      </Card>
      <SkeletonCardHeading mt={3} />
      {CHARGES.map((charge) => (
        <Card key={charge} mb={1.5}>
          <SkeletonContentRow variant="b" />
        </Card>
      ))}
    </Box>
  </SkeletonScreen>
);
