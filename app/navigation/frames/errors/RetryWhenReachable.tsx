import { useEffect, useEffectEvent } from 'react';
import { whenServiceAnswers } from '~/graphql/whenServiceAnswers';

const FIRST_MS = 2000;
const LONGEST_MS = 60_000;

interface Props {
  /** How often the page was tried again: a service that answers all but this page is left in peace. */
  attempts: number;
  onRetry: () => void;
}

/** Behind a page that the connection has failed: tries it again once the service can be reached. */
export function RetryWhenReachable({ attempts, onRetry }: Props) {
  const retry = useEffectEvent(onRetry);
  useEffect(
    () => whenServiceAnswers(() => retry(), Math.min(FIRST_MS * 2 ** attempts, LONGEST_MS)),
    [attempts],
  );
  return null;
}
