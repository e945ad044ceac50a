import { useEffect, useEffectEvent } from 'react';
import { whenServiceAnswers } from '~/graphql/whenServiceAnswers';

const FIRST_MS = 2000;
const LONGEST_MS = 60_000;

interface Props {
  /**
   * The number of retries so far. Each one doubles the pause before the next, in case the service
   * responds but this page still fails.
   */
  attempts: number;
  onRetry: () => void;
}

/** Reloads a page that failed because of the connection, once the service responds to a ping. */
export function RetryWhenReachable({ attempts, onRetry }: Props) {
  const retry = useEffectEvent(onRetry);
  useEffect(
    () => whenServiceAnswers(() => retry(), Math.min(FIRST_MS * 2 ** attempts, LONGEST_MS)),
    [attempts],
  );
  return null;
}
