import { useState, type ReactNode } from 'react';
import { createLinkFlows } from './createLinkFlows';
import { PlaidLinkContext } from './PlaidLinkContext';
import { usePlaidEventHandler } from './usePlaidEventHandler';

/** Owns the one bank window that may be open in the whole app. */
export function PlaidLinkProvider({ children }: { children: ReactNode }) {
  const [flows] = useState(createLinkFlows);
  usePlaidEventHandler();
  return <PlaidLinkContext value={flows}>{children}</PlaidLinkContext>;
}
