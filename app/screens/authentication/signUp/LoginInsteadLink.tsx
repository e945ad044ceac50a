/*
 * Records the tap and then starts the login. `ErrorMessage` and `ExistingAccountWarning` both use
 * this link, so their taps count as the same event.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Link } from '~/component-library';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';

export function LoginInsteadLink() {
  const { handleStartLogin } = useAuthUtils();
  return (
    <Link
      label="Tap here to log in instead"
      onPress={() => {
        trackEvent('Mobile Signup Page Tap Existing Account Warning');
        handleStartLogin();
      }}
    />
  );
}
