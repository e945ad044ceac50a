/*
 * Sets the analytics session id once the store has finished loading.
 */
import { setAnalyticSessionId } from '~/analytics/setAnalyticSessionId';
import { loading as storeLoading } from './stateStore';

async function start(): Promise<void> {
  await storeLoading;
  setAnalyticSessionId();
}

export const loading = start();
