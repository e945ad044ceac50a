import { useState, type ReactNode } from 'react';
import { createLinkFlows } from './createLinkFlows';
import { PlaidLinkContext } from './PlaidLinkContext';
import { usePlaidEventHandler } from './usePlaidEventHandler';

/**
 * Provides the functions that open a bank's sign-in window. Only one can be open in the whole app.
 */
export function PlaidLinkProvider({ children }: { children: ReactNode }) {
  const [flows] = useState(createLinkFlows);
  usePlaidEventHandler();
  return <PlaidLinkContext value={flows}>{children}</PlaidLinkContext>;
}
