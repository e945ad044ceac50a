import { dispatch } from '~/state/store/dispatch';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { setAnalyticSessionIdInCache } from './analyticSessionId';

const LONGEST_SESSION_MS = 600_000;

/** Continues the stored analytics session, or starts a new one if the stored one is too old. */
export function setAnalyticSessionId(): void {
  const state = getState_UNSAFE();
  if (!state) return;
  const now = Date.now();
  const stored = state.appState.analyticSessionId;
  const isOver = now - stored > LONGEST_SESSION_MS;
  if (isOver) dispatch({ type: 'appState/SET_ANALYTIC_SESSION_ID', payload: now });
  setAnalyticSessionIdInCache(isOver ? now : stored);
}
