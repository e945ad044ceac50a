import type { ComponentProps } from 'react';
import { Box, Link } from '~/component-library';

/** The second way on, under a page's button. */
export const CentredLink = (props: ComponentProps<typeof Link>) => (
  <Box alignItems="center">
    <Link variant="primary" {...props} />
  </Box>
);
