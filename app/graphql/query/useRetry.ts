/*
 * Each new error object reruns the effect, whose cleanup first drops the former timer and network
 * listener, so one wait is pending at a time.
 */
import type { CombinedError } from '@urql/core';
import { useEffect, useRef } from 'react';
import { network } from '~/platform/network/network';
import { isRefusal } from '../isRefusal';

const FIRST_MS = 10_000;
const LONGEST_MS = 300_000;

/** Repeats a failed query when the connection returns, and after increasing pauses. */
export function useRetry(error: CombinedError | undefined, retry: () => void): void {
  const pause = useRef(FIRST_MS);
  useEffect(() => {
    if (!error) pause.current = FIRST_MS;
    if (!error || isRefusal(error)) return undefined;
    const timer = setTimeout(retry, pause.current);
    // The waits are 10, 20, 40, 80 and 160 seconds, then 300 because 320 exceeds the cap.
    pause.current = Math.min(pause.current * 2, LONGEST_MS);
    const stopListening = network.subscribe(({ isInternetReachable }) => {
      if (isInternetReachable !== false) retry();
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [error, retry]);
}
