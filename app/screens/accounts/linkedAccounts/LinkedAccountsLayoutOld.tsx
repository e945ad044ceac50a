import { Button } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import type { LinkedAccountsLayoutProps } from './LinkedAccountsLayoutProps';

/** Blocks from edge to edge, with the way to another bank under them. */
export const LinkedAccountsLayoutOld = ({
  children,
  onLinkInstitution,
}: LinkedAccountsLayoutProps) => (
  <PageWithFooter
    color="qz-color-surface-subtle"
    footer={<Button label="Add Institution" width="full-width" onPress={onLinkInstitution} />}
  >
    {children}
  </PageWithFooter>
);
