/*
 * Lets a caller's action run only after the device has verified the user, or points the user to
 * the settings when this kind of verification is off.
 */
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { challenge } from '~/sso/localAuthentication/challenge';
import { getSupportedAuthenticationType } from '~/sso/localAuthentication/getSupportedAuthenticationType';

interface Options {
  touchIdEnabled: boolean;
  onAuthenticated: () => void;
}

export async function requireLocalAuthentication({
  touchIdEnabled,
  onAuthenticated,
}: Options): Promise<void> {
  // With verification turned on, a failed challenge simply ends here: `onAuthenticated` is not
  // called, and the alert about settings is not shown.
  if (touchIdEnabled) {
    if (
      await challenge({
        promptMessage: 'Verify to view account details',
        location: 'HYSAAccountInformation',
      })
    )
      onAuthenticated();
    return;
  }
  // The fallback has to fit the sentence below, giving "enable biometrics or a passcode in your
  // Profile settings".
  const kind = (await getSupportedAuthenticationType()) ?? 'biometrics or a passcode';
  await showAlert({
    title: 'Enable device authentication',
    message: `To view account details, enable ${kind} in your Profile settings.`,
    buttons: [
      {
        text: 'Settings',
        variant: 'primary',
        shouldWait: false,
        onPress: () => navigateHomeStack(Route.HomeStack_SettingsProfile),
      },
      { text: 'Cancel', variant: 'secondary' },
    ],
  });
}
