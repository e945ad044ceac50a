import type { ReactNode } from 'react';
import { Box } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';

/** A page with a short text in its center and buttons at the bottom. */
export const PartnerStep = ({ footer, children }: { footer: ReactNode; children: ReactNode }) => (
  <PageWithFooter footerColor="qz-color-surface-default" footer={footer}>
    <Box flexGrow={1} ph={3} pb={2} justifyContent="center" gap={2}>
      {children}
    </Box>
  </PageWithFooter>
);
