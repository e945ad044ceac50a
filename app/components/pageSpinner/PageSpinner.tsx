/*
 * Centers a large spinner in the available space, slightly raised by the bottom padding.
 */
import { Box, Spinner } from '~/component-library';

export const PageSpinner = () => (
  <Box
    flex={1}
    pb={8}
    alignItems="center"
    justifyContent="center"
    backgroundColor="qz-color-surface-default"
  >
    <Spinner size="large" />
  </Box>
);
