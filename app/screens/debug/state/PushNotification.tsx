/*
 * Shows two separate values next to each other: the permission that the system reports and the
 * status that the app stores in its session. The select field and the update button change only
 * the stored status, and the request button starts the app's own permission flow with that status.
 * A change of the stored status also makes `useSystemPermission` ask the system again.
 */
import { useCallback, useEffect, useState } from 'react';
import { Input, Text, useForm } from '~/component-library';
import { push } from '~/platform/push/push';
import { requestForPushNotificationPermission } from '~/state/notifications/requestPushPermission';
import { setLastSeenEnablePushNotificationModal } from '~/state/slices/session/setLastSeenEnablePushNotificationModal';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';

const OPTIONS = (['pending', 'awaiting-device-permission', 'approved', 'skipped'] as const).map(
  (value) => ({ value, label: value }),
);

/**
 * Returns the system's notification permission. Checks it again when `storedStatus` changes,
 * because the user may just have answered a permission dialog.
 */
function useSystemPermission(storedStatus: string): string {
  // Empty until the first check has answered, so the screen briefly shows no status.
  const [permission, setPermission] = useState('');
  // Kept stable by `useCallback`, as a new function on each render would make the effect below run
  // each time. If a check fails, the error is logged and the last known permission stays.
  const ask = useCallback(() => {
    push
      .checkPermission()
      .then(setPermission, (error: unknown) =>
        logger.error('Error checking the notification permission', { error }),
      );
  }, []);
  // `ask` can serve as the effect itself because it returns nothing, which React takes as having
  // no cleanup.
  useEffect(ask, [ask, storedStatus]);
  // Catches a change made in the system settings while the app was in the background, which leaves
  // `storedStatus` untouched.
  useAppStateListener((state) => state === 'active' && ask());
  return permission;
}

export function PushNotification() {
  const stored = useRedux((state) => state.session.pushNotificationStatus);
  // Holds the status from the first render, so the form keeps its starting value when the stored
  // status changes later, for example after a permission request.
  const [initialValue] = useState(stored);
  const permission = useSystemPermission(stored);
  const { formProps, handleSubmit } = useForm({
    inputs: { status: Input.Select.config({ options: OPTIONS, initialValue }) },
    // Falls back to the status from the first render if the field has no value.
    onSubmit: ({ status }) => void setPushNotificationStatus(status ?? initialValue),
  });

  return (
    <DebugActions>
      <Text.ParagraphRegular>{`OS Status: ${permission}`}</Text.ParagraphRegular>
      <Text.ParagraphRegular>{`Status: ${stored}`}</Text.ParagraphRegular>
      <Input.Select label="Status" formProps={formProps.status} disableClearingOfField />
      <DebugActionButton label="Update Status" onPress={() => void handleSubmit()} />
      <DebugActionButton
        label="Request Permission"
        onPress={() => requestForPushNotificationPermission({ currentStatus: stored })}
      />
      <DebugActionButton
        label="Reset lastSeenEnablePushNotificationModal"
        onPress={() => setLastSeenEnablePushNotificationModal(0)}
      />
    </DebugActions>
  );
}
