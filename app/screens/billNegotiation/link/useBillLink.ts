import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getFailureText } from '../getFailureText';
import {
  pollLinkBillStatus,
  UNEXPECTED_ERROR,
  type BillLink,
  type LinkCallbacks,
} from './pollLinkBillStatus';

interface Attempt extends LinkCallbacks {
  send: () => Promise<BillLink>;
  /**
   * Called instead of `onError` if `send` fails, because the user can then send the same input
   * again.
   */
  onNotSent?: (message: string) => void;
}

/**
 * Signs in to a bill provider, one attempt at a time. If the user goes back before there is a
 * result, the attempt ends and no callback is called.
 */
export function useBillLink() {
  const [isProcessing, setIsProcessing] = useState(false);
  const running = useRef<{ stop?: () => void } | null>(null);
  const end = useCallback(() => {
    running.current?.stop?.();
    running.current = null;
    setIsProcessing(false);
  }, []);
  useFocusEffect(end);
  useEffect(() => end, [end]);

  const start = async ({ send, onSuccess, onMFA, onError, onNotSent = onError }: Attempt) => {
    if (running.current) return;
    const own: { stop?: () => void } = {};
    running.current = own;
    setIsProcessing(true);
    const ending =
      <Args extends unknown[]>(callback: (...args: Args) => void) =>
      (...args: Args) => {
        if (running.current !== own) return;
        end();
        callback(...args);
      };
    try {
      const link = await send();
      if (running.current !== own) return;
      own.stop = pollLinkBillStatus({
        ...link,
        onSuccess: ending(onSuccess),
        onMFA: ending(onMFA),
        onError: ending(onError),
      });
    } catch (error) {
      ending(onNotSent)(getFailureText(error, UNEXPECTED_ERROR));
    }
  };
  return { isProcessing, start };
}
