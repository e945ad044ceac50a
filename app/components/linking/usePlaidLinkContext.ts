/*
 * Returns the link functions from the context, or throws if no provider supplies them, so callers
 * need no null check.
 */
import { useContext } from 'react';
import type { PlaidLinkFlows } from './linkTypes';
import { PlaidLinkContext } from './PlaidLinkContext';

export function usePlaidLinkContext(): PlaidLinkFlows {
  const flows = useContext(PlaidLinkContext);
  if (!flows) throw new Error('usePlaidLinkContext must be used within PlaidLinkProvider');
  return flows;
}
