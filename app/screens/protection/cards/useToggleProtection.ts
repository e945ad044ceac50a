import { useRef } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { toggleProtection } from '~/mutations/billNegotiation/toggleProtection';

/**
 * Returns a function that changes one of a card's switches and shows an error if this fails. It
 * ignores a switch whose request is still running.
 */
export function useToggleProtection(protectionType: 'bill_negotiation' | 'car_insurance') {
  const pendingSwitches = useRef(new Set<string | undefined>());
  return (enabled: boolean, nodeId?: string): void => {
    const switches = pendingSwitches.current;
    if (switches.has(nodeId)) return;
    switches.add(nodeId);
    void toggleProtection({ protectionType, enabled, ...(nodeId && { nodeId }) })
      .catch(handleMutationError)
      .finally(() => switches.delete(nodeId));
  };
}
