import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { useDebouncedAction } from '~/utilities/react/useDebouncedAction';
import type { ApplyTagsProps } from './ApplyTagsProps';

const DELAY_MS = 500;

/**
 * Submits half a second after the last press, so that several presses send only one request. Sends
 * the tags that are selected by then.
 */
export function useDelayedSubmit(
  { onSubmit, onRequestClose }: Pick<ApplyTagsProps, 'onSubmit' | 'onRequestClose'>,
  tags: readonly TransactionTag[],
) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isWaiting = useRef(false);
  const send = async () => {
    isWaiting.current = false;
    setIsSubmitting(true);
    try {
      await onSubmit({ onRequestClose, tags });
    } finally {
      setIsSubmitting(false);
    }
  };
  const sendSoon = useDebouncedAction<void>(send, DELAY_MS);
  const submit = () => {
    isWaiting.current = true;
    sendSoon();
  };

  // Submits at once if the user goes back during the delay, so that the selected tags are not lost.
  const sendOnLeaving = useEffectEvent(() => {
    if (isWaiting.current) void send();
  });
  useEffect(() => () => sendOnLeaving(), []);
  return { isSubmitting, submit };
}
