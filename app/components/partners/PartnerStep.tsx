import type { ReactNode } from 'react';
import { Box, ScrollBoxWithFooter_Deprecated } from '~/component-library';

/** A page whose few words stand in its middle, above its buttons. */
export const PartnerStep = ({ footer, children }: { footer: ReactNode; children: ReactNode }) => (
  <ScrollBoxWithFooter_Deprecated
    footerColor="qz-color-surface-default"
    disablePadding
    footer={
      <Box ph={3} pt={2} gap={2}>
        {footer}
      </Box>
    }
  >
    <Box flexGrow={1} ph={3} pb={2} justifyContent="center" gap={2}>
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
