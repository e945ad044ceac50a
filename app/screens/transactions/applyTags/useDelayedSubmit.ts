import { useState } from 'react';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { useDebouncedAction } from '~/utilities/react/useDebouncedAction';
import type { ApplyTagsProps } from './ApplyTagsProps';

const DELAY_MS = 500;

/** Several presses in a row submit once, with what is chosen by then. */
export function useDelayedSubmit(
  { onSubmit, onRequestClose }: Pick<ApplyTagsProps, 'onSubmit' | 'onRequestClose'>,
  tags: readonly TransactionTag[],
) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const submitSoon = useDebouncedAction<void>(async () => {
    setIsSubmitting(true);
    try {
      await onSubmit({ onRequestClose, tags });
    } finally {
      setIsSubmitting(false);
    }
  }, DELAY_MS);
  return { isSubmitting, submit: () => submitSoon() };
}
