/*
 * Draws four rounded boxes from a table, each with one content row clipped to its corners. The
 * table sets the variant of the row and the space below the box, so the first box, with 6 instead
 * of 2, stands apart from the others.
 */
import { Box } from '../../primitives/Box';
import { SkeletonContentRow } from '../SkeletonContentRow';
import { SkeletonScreen } from '../SkeletonScreen';

/**
 * `as const` keeps the variants as the literal types 'a' and 'b' instead of widening them to
 * string.
 */
const BUDGETS = [
  { key: 'total', variant: 'b', space: 6 },
  { key: 'first', variant: 'b', space: 2 },
  { key: 'second', variant: 'b', space: 2 },
  { key: 'rest', variant: 'a', space: 2 },
] as const;

/** The placeholder for the budgets of a month. */
export const ManageBudget = () => (
  <SkeletonScreen>
    <Box ph={2} pt={3} backgroundColor="qz-color-surface-subtle">
      {BUDGETS.map(({ key, variant, space }) => (
        <Box
          key={key}
          shadow
          borderRadius="qz-dimension-border-radius-large"
          overflow="hidden"
          mb={space}
        >
          <SkeletonContentRow variant={variant} />
        </Box>
      ))}
    </Box>
  </SkeletonScreen>
);
