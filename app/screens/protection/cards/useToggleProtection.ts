import { useRef } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { toggleProtection } from '~/mutations/billNegotiation/toggleProtection';

/** Sets one of a card's switches and tells of a failure. A switch that is on its way ignores presses. */
export function useToggleProtection(protectionType: 'bill_negotiation' | 'car_insurance') {
  const underWay = useRef(new Set<string | undefined>());
  return (enabled: boolean, nodeId?: string): void => {
    const switches = underWay.current;
    if (switches.has(nodeId)) return;
    switches.add(nodeId);
    void toggleProtection({ protectionType, enabled, ...(nodeId && { nodeId }) })
      .catch(handleMutationError)
      .finally(() => switches.delete(nodeId));
  };
}
