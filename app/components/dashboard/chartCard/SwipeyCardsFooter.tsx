/*
 * Draws the bottom part of a carousel card below a dividing line. Its fixed height becomes a
 * minimum height with large text.
 */
import type { ReactNode } from 'react';
import { Box } from '~/component-library';
import { CARD_FOOTER_HEIGHT } from './chartCardSizes';
import { useCardPartHeight } from './useCardPartHeight';

export const SwipeyCardsFooter = ({ children }: { children: ReactNode }) => (
  <Box
    {...useCardPartHeight(CARD_FOOTER_HEIGHT)}
    justifyContent="center"
    bt={1}
    borderColor="qz-color-border-default"
  >
    {children}
  </Box>
);
