import { network } from '~/platform/network/network';
import { executeGraphQLQuery } from './executeGraphQLQuery';
import { onSessionEnd } from '~/utilities/session/currentSession';
import { PingDocument } from './Ping.generated';

/**
 * Calls `run` once the service can be reached. Asks the service every `pauseMs`, and immediately
 * when the connection returns. The wait ends with the session, or when the returned function is
 * called.
 */
export function whenServiceAnswers(run: () => void, pauseMs: number): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let isOver = false;
  const callOff = () => {
    isOver = true;
    clearTimeout(timer);
    stopListening();
    forgetSession();
  };
  const ask = async () => {
    clearTimeout(timer);
    const { data } = await executeGraphQLQuery(PingDocument, {}, { requestPolicy: 'network-only' });
    if (isOver) return;
    if (!data) return wait();
    callOff();
    run();
  };
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => void ask(), pauseMs);
  };
  const stopListening = network.subscribe(({ isInternetReachable }) => {
    if (isInternetReachable !== false) void ask();
  });
  const forgetSession = onSessionEnd(callOff);
  wait();
  return callOff;
}
