import { useEffect, useEffectEvent } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { network } from '~/platform/network/network';
import { PingDocument } from '../maintenance/Ping.generated';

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
  useEffect(() => {
    const pauseMs = Math.min(FIRST_MS * 2 ** attempts, LONGEST_MS);
    let timer: ReturnType<typeof setTimeout>;
    let isGone = false;
    const ask = async () => {
      clearTimeout(timer);
      const { data } = await executeGraphQLQuery(
        PingDocument,
        {},
        { requestPolicy: 'network-only' },
      );
      if (isGone) return;
      if (data) retry();
      else wait();
    };
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => void ask(), pauseMs);
    };
    wait();
    const stopListening = network.subscribe(({ isInternetReachable }) => {
      if (isInternetReachable) void ask();
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
      stopListening();
    };
  }, [attempts]);
  return null;
}
