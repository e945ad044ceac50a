/*
 * Asks the user to turn on push notifications and shows two sample alerts as a preview. Mounting
 * stores the current time, so the visit counts as seen even if nothing is pressed. A finished
 * permission request, “Not now” and a confirmed approval all lead to `close`, which lets only its
 * first call through. If the screen goes away without `close`, the cleanup on unmount calls
 * `onClose` instead.
 */
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box, Button, Link, ScreenTitle } from '~/component-library';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { isPushEnabled } from '~/state/notifications/pushEligibility';
import { useRequestPushNotificationPermission } from '~/state/notifications/requestPushPermission';
import { setLastSeenEnablePushNotificationModal } from '~/state/slices/session/setLastSeenEnablePushNotificationModal';
import { logger } from '~/utilities/logger/logger';
import { NotificationAlert } from './NotificationAlert';

interface Props {
  firstName?: string;
  /** Removes the whole header, not only its close button. */
  hideCloseButton?: boolean;
  onClose?: () => void;
}

const unusual = (firstName?: string): string =>
  firstName
    ? `Hey ${firstName}, we noticed an unusually large transaction.`
    : 'We noticed an unusually large transaction.';

export function EnablePushNotificationScreen({ firstName, hideCloseButton, onClose }: Props) {
  const closeModal = useCloseModal();
  const { request, pushNotificationStatus } = useRequestPushNotificationPermission();

  // Prevents closing twice. When the permission is granted, both the end of the request and the new
  // status close the page.
  const hasClosed = useRef(false);
  // The flag is set before the modal is closed. When closing unmounts the screen, `reportClosed`
  // must find the flag set, or `onClose` would run a second time.
  const close = useCallback(() => {
    if (hasClosed.current) return;
    hasClosed.current = true;
    void closeModal();
    onClose?.();
  }, [onClose, closeModal]);

  // Calls `onClose` even if the user leaves with Android's back button or through a link, because
  // other pop-ups on the home screen wait for this call.
  const reportClosed = useEffectEvent(() => {
    if (!hasClosed.current) onClose?.();
  });
  // With the empty dependency list, the cleanup runs when the screen unmounts, not when `onClose`
  // changes. The effect event still sees the `onClose` of the latest render.
  useEffect(() => () => reportClosed(), []);

  useEffect(() => {
    setLastSeenEnablePushNotificationModal(Date.now());
  }, []);

  // An approved status alone does not close the page here: `isPushEnabled` must confirm it. If
  // that check fails, the error is logged and this effect leaves the page open.
  useEffect(() => {
    if (pushNotificationStatus !== 'approved') return;
    isPushEnabled().then(
      (isEnabled) => isEnabled && close(),
      (error: unknown) => logger.warn('Error reading the notification permission', { error }),
    );
  }, [pushNotificationStatus, close]);

  return (
    <SafeAreaView edges={hideCloseButton ? ['top', 'bottom'] : ['bottom']} style={{ flex: 1 }}>
      <Box flex={1} p={3} pt={hideCloseButton ? 5 : 1} gap={3}>
        <ScreenTitle
          title="Don’t miss a beat"
          description="Get push notifications about upcoming bills, balance alerts, and other important updates so you’re always in the know."
        />
        <Box flex={1} gap={2}>
          <NotificationAlert
            fullWidth
            title="💵 Price increase for Spotify"
            body="You were charged $15.99 for Spotify. That’s an increase of $5.00."
          />
          <NotificationAlert
            fullWidth
            title="⚠️ Large transaction detected"
            body={unusual(firstName)}
          />
        </Box>
        <Button label="Enable push notifications" onPress={() => void request().then(close)} />
        <Link alignSelf="center" label="Not now" onPress={close} />
      </Box>
    </SafeAreaView>
  );
}
