import { Box } from '../../primitives/Box';
import { SkeletonContentRow } from '../SkeletonContentRow';
import { SkeletonScreen } from '../SkeletonScreen';

const CATEGORIES = [1, 2, 3, 4, 5, 6, 7, 8];

/** The placeholder for the list of categories in the sheet that adds a budget. */
export const AddBudgetBottomSheet = () => (
  <SkeletonScreen>
    <Box mt={3}>
      {CATEGORIES.map((category) => (
        <Box key={category} shadow>
          <SkeletonContentRow variant="c" />
        </Box>
      ))}
    </Box>
  </SkeletonScreen>
);
