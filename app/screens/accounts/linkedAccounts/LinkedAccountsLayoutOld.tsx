import { Button } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import type { LinkedAccountsLayoutProps } from './LinkedAccountsLayoutProps';

/**
 * Shows the linked accounts, with a button for linking another bank at the bottom of the screen.
 */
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
