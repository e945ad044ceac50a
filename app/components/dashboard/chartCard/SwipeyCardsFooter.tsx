import type { ReactNode } from 'react';
import { Box } from '~/component-library';
import { CARD_FOOTER_HEIGHT } from './chartCardSizes';

export const SwipeyCardsFooter = ({ children }: { children: ReactNode }) => (
  <Box
    height={CARD_FOOTER_HEIGHT}
    justifyContent="center"
    bt={1}
    borderColor="qz-color-border-default"
  >
    {children}
  </Box>
);
