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

/** The longest absence that does not lock the app. */
const LOCK_AFTER_MS = 180_000;
/**
 * Like `LOCK_AFTER_MS`, but after a visit to another app that this app has opened, such as a
 * bank's.
 */
const LOCK_AFTER_HANDOVER_MS = 3_600_000;

let leftAt: number | null = null;

/**
 * Returns whether the device's unlock prompt is open. While it is open, Android may wrongly report
 * that the user has left the app, so the app ignores such reports.
 */
function isUnlockAsked(): boolean {
  const status = getState_UNSAFE()?.appState.touchIdStatus;
  return status === 'presented' || status === 'loading';
}

const clearHandovers = (): void => {
  setAndroidPlaidBackground(false);
  setAndroidMiscBackground(false);
  setAndroidDeserveBackground(false);
};

async function restartInNewTimeZone(): Promise<void> {
  const { restartApp } = await import('~/startup/restartApp');
  await restartApp();
}

function comeBack(): void {
  const away = leftAt === null ? 0 : Date.now() - leftAt;
  leftAt = null;
  const hasTimeZoneChanged = timeZone.hasChanged();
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
  // Does not restart if the user returns from a bank or another app that this app has opened. A
  // restart would lose the result of that visit.
  if (hasTimeZoneChanged && !isHandover) {
    restartInNewTimeZone().catch((error: unknown) =>
      logger.error('The app could not start again in the new time zone', { error }),
    );
  }
  const limit = isHandover ? LOCK_AFTER_HANDOVER_MS : LOCK_AFTER_MS;
  // If the clock was set back, the length of the absence is unknown, so the app locks.
  if (session.touchIdEnabled && (away < 0 || away > limit)) {
    void presentTouchId({
      onTouchIdStatusChange: setTouchIdStatus,
      location: 'App.handleAppStateChange',
    });
  }
}

/**
 * Call this with the app's state at mount, and again after each change. The store is updated last,
 * so that the app is locked before any screen reacts to the new state.
 */
export function handleAppStateChange(state: AppStateName): void {
  if (state === 'background' && !isUnlockAsked()) leftAt ??= Date.now();
  if (state === 'active') comeBack();
  setAppState(state);
}
