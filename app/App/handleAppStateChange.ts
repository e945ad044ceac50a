import { setAnalyticSessionId } from '~/analytics/setAnalyticSessionId';
import { timeZone } from '~/platform/timeZone/timeZone';
import { presentTouchId } from '~/sso/localAuthentication/presentTouchId';
import { setAppState } from '~/state/slices/appState/setAppState';
import {
  setAndroidDeserveBackground,
  setAndroidMiscBackground,
  setAndroidPlaidBackground,
} from '~/state/slices/appState/setAndroidBackground';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { setOtaUserTraits } from '~/startup/otaUpdates';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';

export type AppStateName = 'active' | 'background' | 'inactive';

/** A glance at another app doesn't lock; a longer absence does. */
const LOCK_AFTER_MS = 180_000;
/** A flow that hands the user to another app (a bank's own, say) may take this long. */
const LOCK_AFTER_HANDOVER_MS = 3_600_000;

let leftAt: number | null = null;

/** The device's own unlock prompt may cover the app: that is no absence. */
function isUnlockAsked(): boolean {
  const status = getState_UNSAFE()?.appState.touchIdStatus;
  return status === 'presented' || status === 'loading';
}

const clearHandovers = (): void => {
  setAndroidPlaidBackground(false);
  setAndroidMiscBackground(false);
  setAndroidDeserveBackground(false);
};

async function startAgain(): Promise<void> {
  const { restartApp } = await import('~/startup/restartApp');
  await restartApp();
}

function comeBack(): void {
  const away = leftAt === null ? 0 : Date.now() - leftAt;
  leftAt = null;
  const isElsewhere = timeZone.hasChanged();
  const store = getState_UNSAFE();
  if (!store) return;
  const { session, appState } = store;
  const isHandover =
    appState.androidPlaidBackground ||
    appState.androidMiscBackground ||
    appState.androidDeserveBackground;
  clearHandovers();
  if (!session.sessionId) return;
  setAnalyticSessionId();
  void setOtaUserTraits();
  // A user who returns from a bank or another app brings a result back. A restart would lose it.
  if (isElsewhere && !isHandover) {
    startAgain().catch((error: unknown) =>
      logger.error('The app could not start again in the new time zone', { error }),
    );
  }
  const limit = isHandover ? LOCK_AFTER_HANDOVER_MS : LOCK_AFTER_MS;
  // A clock that was set back can't tell how long the phone lay about.
  if (session.touchIdEnabled && (away < 0 || away > limit)) {
    void presentTouchId({
      onTouchIdStatusChange: setTouchIdStatus,
      location: 'App.handleAppStateChange',
    });
  }
}

/**
 * Called with the state at mount and with each new one. The store learns of the return last, so
 * that a lock which is due is pending before anything looks whether the app may be shown.
 */
export function handleAppStateChange(state: AppStateName): void {
  if (state === 'background' && !isUnlockAsked()) leftAt ??= Date.now();
  if (state === 'active') comeBack();
  setAppState(state);
}
