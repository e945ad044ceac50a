import { useState, type ReactNode } from 'react';
import { createLinkFlows } from './createLinkFlows';
import { PlaidLinkContext } from './PlaidLinkContext';
import { usePlaidEventHandler } from './usePlaidEventHandler';

/**
 * Provides the functions that open a bank's sign-in window. The app can open only one such window
 * at a time.
 */
export function PlaidLinkProvider({ children }: { children: ReactNode }) {
  const [flows] = useState(createLinkFlows);
  usePlaidEventHandler();
  return <PlaidLinkContext value={flows}>{children}</PlaidLinkContext>;
}
