import type { ComponentProps } from 'react';
import { Box, Link } from '~/component-library';

/** An alternative to a page’s main button, which appears below it. */
export const CentredLink = (props: ComponentProps<typeof Link>) => (
  <Box alignItems="center">
    <Link variant="primary" {...props} />
  </Box>
);
