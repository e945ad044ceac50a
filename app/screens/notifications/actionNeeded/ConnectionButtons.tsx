/*
 * Draws the two buttons for a bank connection from the options that
 * `useMasterAccountNotificationOptions` returns. Each button hides itself when its option is
 * absent: no fix handler, or no message that can be dismissed. Both are disabled while a fix is
 * running, and both report the press before they act.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button } from '~/component-library';
import type { useMasterAccountNotificationOptions } from './useMasterAccountNotificationOptions';

type Props = ReturnType<typeof useMasterAccountNotificationOptions>;

export const FixConnectionButton = ({ isLoading, handleFixConnection }: Props) =>
  handleFixConnection ? (
    <Button
      label="Fix Connection"
      variant="warning"
      size="medium"
      isDisabled={isLoading}
      isLoading={isLoading}
      onPress={() => {
        trackEvent('NotificationFeed Master Account Fix Pressed');
        handleFixConnection();
      }}
    />
  ) : null;

export const DismissConnectionButton = ({
  isLoading,
  messaging,
  onMasterAccountMessageDismissed,
}: Props) =>
  messaging?.messageDismissible ? (
    <Button
      label="Dismiss"
      variant="secondary"
      size="medium"
      isDisabled={isLoading}
      onPress={() => {
        trackEvent('NotificationFeed Master Account Dismiss Pressed');
        onMasterAccountMessageDismissed();
      }}
    />
  ) : null;
