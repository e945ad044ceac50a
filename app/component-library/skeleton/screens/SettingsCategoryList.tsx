import { Box } from '../../primitives/Box';
import { SkeletonScreen } from '../SkeletonScreen';
import { SkeletonRows } from './SkeletonRows';

/** The placeholder for the categories in the settings. */
export const SettingsCategoryList = () => (
  <SkeletonScreen accessibilityLabel="Category list is currently loading">
    <Box height="100%">
      <SkeletonRows count={4} variant="a" />
    </Box>
  </SkeletonScreen>
);
