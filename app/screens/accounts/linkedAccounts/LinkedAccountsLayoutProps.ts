import type { ReactNode } from 'react';

export interface LinkedAccountsLayoutProps {
  /** The list. */
  children: ReactNode;
  onLinkInstitution: () => void;
}
