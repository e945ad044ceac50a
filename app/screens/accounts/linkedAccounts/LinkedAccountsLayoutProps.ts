import type { ReactNode } from 'react';

export interface LinkedAccountsLayoutProps {
  /** The list of linked accounts. */
  children: ReactNode;
  onLinkInstitution: () => void;
}
