/*
 * Delays a submit until presses have paused for half a second, and reports whether the write is
 * running. Each press restarts the timer.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { useLatest } from '~/utilities/react/useLatest';
import type { ApplyTagsProps } from './ApplyTagsProps';

const DELAY_MS = 500;

/** Several presses in a row submit once, with what is chosen by then. */
export function useDelayedSubmit(
  { onSubmit, onRequestClose }: Pick<ApplyTagsProps, 'onSubmit' | 'onRequestClose'>,
  tags: readonly TransactionTag[],
) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest({ onSubmit, onRequestClose, tags });
  // Leaving the screen within the delay cancels the pending submit.
  useEffect(() => () => clearTimeout(timer.current), []);

  const submit = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(async () => {
      // Read when the timer fires, not when the button is pressed, so tags changed in between are
      // included. What remains after taking out onSubmit, the tags and onRequestClose, is its
      // argument.
      const { onSubmit: write, ...submission } = latest.current;
      setIsSubmitting(true);
      try {
        await write(submission);
      } finally {
        // Runs after a failed write too, so the busy state does not stick.
        setIsSubmitting(false);
      }
    }, DELAY_MS);
  }, [latest]);
  return { isSubmitting, submit };
}
