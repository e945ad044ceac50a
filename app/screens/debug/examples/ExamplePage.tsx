/*
 * Gives the examples one scrolling page, with even padding and gaps between their parts.
 */
import type { ReactNode } from 'react';
import { Box, ScrollBox } from '~/component-library';

export const ExamplePage = ({ children }: { children: ReactNode }) => (
  <ScrollBox flex={1}>
    <Box p={2} gap={2}>
      {children}
    </Box>
  </ScrollBox>
);
