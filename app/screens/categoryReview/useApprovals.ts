import { useRef, useState } from 'react';
import { approveTransactions } from '~/mutations/categoryReview/approveTransactions';
import { handleMutationError } from '~/graphql/handleMutationError';

export interface Approval {
  /** Settles when the card has left the stack; it can't come back before that. */
  left: Promise<void>;
  bringBack: () => void;
}

/** Cards leave at once, and their approvals follow. */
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
