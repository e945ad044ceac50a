import { useRef } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { toggleProtection } from '~/mutations/billNegotiation/toggleProtection';

/**
 * Returns a function that saves the new state of a switch. While the request for a switch is
 * running, further presses on that switch are ignored.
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
