import { Box, Button, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import type { LinkedAccountsLayoutProps } from './LinkedAccountsLayoutProps';

/** Blocks from edge to edge, with the way to another bank under them. */
export const LinkedAccountsLayoutOld = ({
  children,
  onLinkInstitution,
}: LinkedAccountsLayoutProps) => (
  <ScrollBoxWithFooter_Deprecated
    color="qz-color-surface-subtle"
    disablePadding
    footer={
      <Box ph={3} pt={2}>
        <Button label="Add Institution" width="full-width" onPress={onLinkInstitution} />
      </Box>
    }
  >
    {children}
  </ScrollBoxWithFooter_Deprecated>
);
