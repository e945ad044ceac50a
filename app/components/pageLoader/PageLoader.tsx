import { Box, ScreenLoader } from '~/component-library';

/** Shown in place of a page while its data loads. */
export const PageLoader = () => (
  <Box flex={1} minHeight={160} backgroundColor="qz-color-surface-default">
    <ScreenLoader loading />
  </Box>
);
