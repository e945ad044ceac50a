import type { ReactNode } from 'react';
import { Box, ScrollBoxWithFooter_Deprecated } from '~/component-library';

/** A page whose few words stand in its middle, above its buttons. */
export const PartnerStep = ({ footer, children }: { footer: ReactNode; children: ReactNode }) => (
  <ScrollBoxWithFooter_Deprecated
    color="qz-color-surface-default"
    footerColor="qz-color-surface-default"
    disableShadow
    footer={<Box gap={2}>{footer}</Box>}
  >
    <Box flexGrow={1} justifyContent="center" gap={2}>
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
