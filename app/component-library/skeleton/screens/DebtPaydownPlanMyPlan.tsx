/*
 * Lists five cards of two content rows each, the first card with an extra strip on top. It has no
 * `SkeletonScreen` around it, so it sets no loading text for screen readers itself.
 */
import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { SkeletonBox } from '../SkeletonBox';
import { SkeletonContentRow } from '../SkeletonContentRow';

/**
 * The values must be distinct: they are the keys, and the card whose value equals the first entry
 * gets the strip.
 */
const DEBTS = [1, 2, 3, 4, 5];

/** The placeholder for the debts in a debt paydown plan. */
export const DebtPaydownPlanMyPlan = () => (
  <Box mh={2} mt={2.5} gap={2}>
    {DEBTS.map((debt) => (
      <Card key={debt}>
        {debt === DEBTS[0] && <SkeletonBox width="100%" height={46} />}
        <SkeletonContentRow variant="c" />
        <SkeletonContentRow variant="a" />
      </Card>
    ))}
  </Box>
);
