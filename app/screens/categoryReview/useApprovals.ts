import { useRef, useState } from 'react';
import { approveTransactions } from '~/mutations/categoryReview/approveTransactions';
import { handleMutationError } from '~/graphql/handleMutationError';

export interface Approval {
  /**
   * Resolves when the card has left the stack. Until then, a failed approval must not bring the
   * card back.
   */
  left: Promise<void>;
  bringBack: () => void;
}

/**
 * Sends approvals while the user continues with the next card. If an approval fails, its card
 * returns.
 */
export function useApprovals() {
  const requests = useRef<Promise<void>[]>([]);
  const [openCount, setOpenCount] = useState(0);

  async function send(id: string, { left, bringBack }: Approval): Promise<void> {
    setOpenCount((count) => count + 1);
    try {
      await approveTransactions({ transactionNodeIds: [id] });
    } catch (error) {
      await left;
      bringBack();
      handleMutationError(error);
    }
    setOpenCount((count) => count - 1);
  }

  return {
    isApproving: openCount > 0,
    approve: (id: string, approval: Approval) => void requests.current.push(send(id, approval)),
    whenSettled: () => Promise.all(requests.current),
  };
}
