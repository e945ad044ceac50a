/*
 * Lets a picture take the spare height of a screen and centers it.
 */
import type { ReactNode } from 'react';
import { Box } from '~/component-library';

export const Graphic = ({ children }: { children: ReactNode }) => (
  <Box flexGrow={1} pv={3} alignItems="center" justifyContent="center">
    {children}
  </Box>
);
