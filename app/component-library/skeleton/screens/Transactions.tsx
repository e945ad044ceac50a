import { Box } from '../../primitives/Box';
import { SkeletonBox } from '../SkeletonBox';
import { SkeletonScreen } from '../SkeletonScreen';
import { SkeletonSpacer } from '../SkeletonSpacer';
import { SkeletonRows } from './SkeletonRows';

/** The placeholder for the search field and the list of transactions. */
export const Transactions = () => (
  <SkeletonScreen accessibilityLabel="The Transactions tab is currently loading">
    <Box m={2}>
      <SkeletonBox
        width="100%"
        height={60}
        borderRadius="qz-dimension-border-radius-medium"
        opacity={0.3}
      />
    </Box>
    <Box flex={1} backgroundColor="qz-color-fill-default">
      <SkeletonSpacer height={34} />
      <SkeletonRows count={10} variant="b" />
    </Box>
  </SkeletonScreen>
);
