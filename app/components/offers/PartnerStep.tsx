import type { ReactNode } from 'react';
import { Box } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';

/** A page whose few words stand in its middle, above its buttons. */
export const PartnerStep = ({ footer, children }: { footer: ReactNode; children: ReactNode }) => (
  <PageWithFooter footerColor="qz-color-surface-default" footer={footer}>
    <Box flexGrow={1} ph={3} pb={2} justifyContent="center" gap={2}>
      {children}
    </Box>
  </PageWithFooter>
);
