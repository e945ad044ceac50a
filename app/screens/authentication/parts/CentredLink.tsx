import type { ComponentProps } from 'react';
import { Box, Link } from '~/component-library';

/** A link below a page’s main button, which offers an alternative. */
export const CentredLink = (props: ComponentProps<typeof Link>) => (
  <Box alignItems="center">
    <Link variant="primary" {...props} />
  </Box>
);
