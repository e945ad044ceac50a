import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isOutcomeUnknown } from '~/graphql/isOutcomeUnknown';
import type { LastTry, Try } from '~/graphql/withRequestKey';
import { showGoalsToast } from './showGoalsToast';

interface Options<Result> {
  send: (lastTry: LastTry) => Promise<Result>;
  isSkipped?: boolean;
  /** Not called if the user has left the screen. */
  onSuccess?: (result: Result) => void;
  /**
   * Called only if the service refuses the request. If the response is lost, `status` becomes
   * `inDoubt` instead.
   */
  onFailure: (error: unknown) => void;
}

/**
 * Sends a request that creates a savings goal or account, once when the screen opens and once per
 * retry.
 */
export function useSetUpRequest<Result extends { isRepeat: boolean }>({
  send,
  isSkipped = false,
  onSuccess,
  onFailure,
}: Options<Result>) {
  const [status, setStatus] = useState<'sending' | 'done' | 'inDoubt'>(
    isSkipped ? 'done' : 'sending',
  );
  const isUnderWay = useRef(false);
  const isShown = useRef(false);
  const lastTry = useRef<Try>(undefined);

  const succeed = useEffectEvent((result: Result) => {
    if (result.isRepeat)
      showGoalsToast({
        variant: 'success',
        description: 'Your earlier request went through. Nothing more was sent.',
      });
    setStatus('done');
    if (isShown.current) onSuccess?.(result);
  });
  const fail = useEffectEvent((error: unknown) => {
    if (!isOutcomeUnknown(error)) return onFailure(error);
    isUnderWay.current = false;
    setStatus('inDoubt');
  });
  const start = useEffectEvent(send);

  useEffect(() => {
    isShown.current = true;
    if (status === 'sending' && !isUnderWay.current) {
      isUnderWay.current = true;
      start(lastTry).then(
        (result) => succeed(result),
        (error: unknown) => fail(error),
      );
    }
    return () => {
      isShown.current = false;
    };
  }, [status]);

  return { status, retry: () => setStatus('sending') };
}
