import { useCallback } from 'react';
import { messaging } from '~/platform/messaging/messaging';
import { push } from '~/platform/push/push';
import type { PushNotificationStatus } from '~/state/slices/session/sessionState';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import { setPushNotificationToken } from '~/state/slices/session/setPushNotificationToken';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { runLater } from '~/utilities/timing/runLater';
import { isPushEnabled } from './pushEligibility';

const FLUSH_AFTER_MS = 5000;

export function openNotificationSettings(): void {
  setPushNotificationStatus('awaiting-device-permission');
  push
    .openNotificationSettings()
    .catch((error: unknown) =>
      logger.error('pushPermissions - Unable to open the notification settings', { error }),
    );
}

const reportFailure = (error: unknown): void =>
  logger.error('pushPermissions - Unable to set push notification state', { error });

async function fetchToken(): Promise<void> {
  setPushNotificationToken(await push.getDevicePushToken());
  runLater(() => messaging.requestImmediateDataFlush(), FLUSH_AFTER_MS);
}

async function request(currentStatus: PushNotificationStatus): Promise<void> {
  const isFirstRequest = currentStatus === 'pending';
  setPushNotificationStatus('awaiting-device-permission');
  const answer = await push.requestPermission();
  if (answer === 'blocked' && !isFirstRequest) openNotificationSettings();
  if (answer !== 'granted') return;
  setPushNotificationStatus('approved');
  // Does not wait for the token, because it comes over the network.
  fetchToken().catch(reportFailure);
}

interface Options {
  currentStatus: PushNotificationStatus;
  onComplete?: () => void;
}

/**
 * Asks the user for permission to send notifications. If the platform no longer shows this
 * question, opens the system's settings.
 */
export function requestForPushNotificationPermission({ currentStatus, onComplete }: Options): void {
  request(currentStatus).catch(reportFailure).finally(onComplete);
}

/**
 * Returns a function `request` that asks the user for permission to send notifications, and the
 * current status. The status also changes if the user gives the permission in the system's
 * settings.
 */
export function useRequestPushNotificationPermission() {
  const pushNotificationStatus = useRedux((state) => state.session.pushNotificationStatus);

  const finishOnReturn = async (): Promise<void> => {
    if (pushNotificationStatus !== 'awaiting-device-permission' || !(await isPushEnabled())) return;
    requestForPushNotificationPermission({ currentStatus: pushNotificationStatus });
  };
  useAppStateListener((state) => {
    if (state === 'active') finishOnReturn().catch(reportFailure);
  });

  const ask = useCallback(
    () =>
      new Promise<void>((resolve) =>
        requestForPushNotificationPermission({
          currentStatus: pushNotificationStatus,
          onComplete: resolve,
        }),
      ),
    [pushNotificationStatus],
  );
  return { request: ask, pushNotificationStatus };
}
