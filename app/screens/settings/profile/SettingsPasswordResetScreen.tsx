/*
 * Sends the user an email for resetting the password and reports the result in a toast. The button
 * runs `send` through `useBusy`, which also supplies its loading state. Success returns to the
 * start of the stack, while a failure is reported and leaves the user here to try again.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ScreenTitle, Text, Toast } from '~/component-library';
import { sendPasswordResetEmail } from '~/mutations/user/sendPasswordResetEmail';
import { crashReports } from '~/platform/crashReports/crashReports';
import { useBusy } from '~/utilities/react/useBusy';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';

interface Props {
  /**
   * Used only in the texts on this screen. The mutation takes no address, so changing this value
   * doesn't change where the email goes.
   */
  route: { params: { userEmail: string } };
  popToTop: () => void;
}

export function SettingsPasswordResetScreen({ route, popToTop }: Props) {
  const { userEmail } = route.params;
  const [isLoading, run] = useBusy();
  // The user may leave while the request is running; the wrapper ties the navigation to this
  // screen being mounted, so a late response doesn't move them.
  const backToProfile = useWhileMounted(popToTop);

  const send = async (): Promise<void> => {
    try {
      await sendPasswordResetEmail();
    } catch (error) {
      crashReports.captureException(error);
      trackEvent('Profile Reset Password Error', { is_error: true });
      Toast.show({
        variant: 'warning',
        title: 'Error',
        description: 'An error occurred. Please try again later.',
      });
      // Without this return, the success toast would follow the error.
      return;
    }
    trackEvent('Profile Reset Password Email Sent');
    Toast.show({
      variant: 'success',
      description: `A password reset email has been sent to ${userEmail}.`,
    });
    backToProfile();
  };

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScreenTitle ph={3} pv={2} title="Change Password" />
      <Box ph={3} gap={4}>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          To change your password, click the button below. An email from Velmor Accounts will be
          sent to <Text.ParagraphLarge color="qz-color-text-brand">{userEmail}</Text.ParagraphLarge>{' '}
          with instructions to reset your password.
        </Text.ParagraphLarge>
        <Button label="Send Reset Email" isLoading={isLoading} onPress={() => void run(send)} />
      </Box>
    </Box>
  );
}
