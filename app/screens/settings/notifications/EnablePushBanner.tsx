/*
 * Shows a banner that requests push permission. The stored status gives a first answer at once,
 * then `isPushEnabled` corrects it asynchronously, and the check repeats when the status changes.
 */
import { useEffect, useState } from 'react';
import { BannerFixed } from '~/component-library';
import {
  isEligibleToReceivePushNotificationPrompt,
  isPushEnabled,
} from '~/state/notifications/pushEligibility';
import { useRequestPushNotificationPermission } from '~/state/notifications/requestPushPermission';

export function EnablePushBanner() {
  const { request, pushNotificationStatus: status } = useRequestPushNotificationPermission();
  const [isVisible, setIsVisible] = useState(status !== 'approved');

  useEffect(() => {
    let isCurrent = true;
    // Disabled push shows the banner whatever the status is. Enabled push hides it only with an
    // `approved` status, and never brings back a hidden banner. A failed check changes nothing.
    isPushEnabled().then(
      (isEnabled) =>
        isCurrent && setIsVisible((was) => !isEnabled || (was && status !== 'approved')),
      () => {},
    );
    // Makes a late answer harmless: a check that began under an earlier status, or before unmount,
    // no longer sets the state.
    return () => {
      isCurrent = false;
    };
  }, [status]);

  if (!isVisible || !isEligibleToReceivePushNotificationPrompt()) return null;
  return (
    <BannerFixed
      label="Enable push notifications to stay updated on upcoming bills, balance alerts, and more!"
      indicator="chevronRight"
      onPress={() => void request()}
    />
  );
}
