import { setAnalyticSessionId } from '~/analytics/setAnalyticSessionId';
import { presentTouchId } from '~/sso/localAuthentication/presentTouchId';
import { setAppState } from '~/state/slices/appState/setAppState';
import {
  setAndroidDeserveBackground,
  setAndroidMiscBackground,
  setAndroidPlaidBackground,
} from '~/state/slices/appState/setAndroidBackground';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';

export type AppStateName = 'active' | 'background' | 'inactive';

/** A glance at another app doesn't lock; a longer absence does. */
const LOCK_AFTER_MS = 180_000;
/** A flow that hands the user to another app (a bank's own, say) may take this long. */
const LOCK_AFTER_HANDOVER_MS = 3_600_000;

let leftAt: number | null = null;
let isPrompting = false;

async function relock(): Promise<void> {
  if (isPrompting) return;
  isPrompting = true;
  try {
    await presentTouchId({
      onTouchIdStatusChange: setTouchIdStatus,
      location: 'App.handleAppStateChange',
    });
  } catch (error) {
    setTouchIdStatus('failed');
    logger.error('Failed to present biometric authentication on return', { error });
  } finally {
    isPrompting = false;
  }
}

const clearHandovers = (): void => {
  setAndroidPlaidBackground(false);
  setAndroidMiscBackground(false);
  setAndroidDeserveBackground(false);
};

function comeBack(): void {
  const away = leftAt === null ? 0 : Date.now() - leftAt;
  leftAt = null;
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
  const limit = isHandover ? LOCK_AFTER_HANDOVER_MS : LOCK_AFTER_MS;
  if (session.touchIdEnabled && away > limit) void relock();
}

/**
 * Called with the state at mount and with each new one. The store learns of the return last, so
 * that a lock which is due is pending before anything looks whether the app may be shown.
 */
export function handleAppStateChange(state: AppStateName): void {
  // The device's own unlock prompt makes the app inactive: that is no absence.
  if (state === 'background' && !isPrompting) leftAt ??= Date.now();
  if (state === 'active') comeBack();
  setAppState(state);
}
