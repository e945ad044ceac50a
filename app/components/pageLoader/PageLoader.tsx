import { Box, ScreenLoader } from '~/component-library';

/** Stands in for a whole page until its data is there. */
export const PageLoader = () => (
  <Box flex={1} minHeight={160} backgroundColor="qz-color-surface-default">
    <ScreenLoader loading />
  </Box>
);
