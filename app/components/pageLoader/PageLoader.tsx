/*
 * Fills the available space with the screen loader, at least 160 high.
 */
import { Box, ScreenLoader } from '~/component-library';

export const PageLoader = () => (
  <Box flex={1} minHeight={160} backgroundColor="qz-color-surface-default">
    <ScreenLoader loading />
  </Box>
);
