import type { ReactNode } from 'react';
import { Box } from '../primitives/Box';

/** A dark background for component variants that need one, such as `primaryOnDark`. */
export const OnCover = ({ children }: { children: ReactNode }) => (
  <Box color="qz-color-surface-sunbeam-start" p={2} gap={1.5} borderRadius={16}>
    {children}
  </Box>
);
