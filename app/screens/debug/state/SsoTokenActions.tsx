/*
 * Offers three debug buttons for the SSO tokens of this device. Refreshing and testing call the
 * asynchronous getters and answer with a toast, while the expiry button reads the store
 * synchronously and answers with an alert. Both asynchronous actions catch their own errors, log
 * them and show them as a warning.
 */
import { Toast } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { getAccessToken } from '~/sso/getAccessToken';
import { getSsoTokens, getSsoTokensSynchronous } from '~/sso/ssoStore';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { describeError } from '../blocks/describeError';
import { describeTokenExpiry } from './describeTokenExpiry';

const NO_TOKENS = 'There are no SSO tokens on this device';
const EXPIRED = 'The SSO tokens have expired and were not refreshed';

const warn = (description: string) => Toast.show({ variant: 'warning', description });

async function refreshTokens(): Promise<void> {
  // `getSsoTokens` returns null if there are no tokens, but also if the refresh is refused.
  // `hadTokens` distinguishes the two cases.
  const hadTokens = Boolean(getSsoTokensSynchronous());
  try {
    // A returned value is not yet a success. Tokens whose `expiresAt` has already passed get the
    // same warning as a refused refresh.
    const tokens = await getSsoTokens({ canRefresh: true, operationName: 'debug-screen' });
    if (!tokens) warn(hadTokens ? EXPIRED : NO_TOKENS);
    else if (Date.now() > tokens.expiresAt) warn(EXPIRED);
    else Toast.show({ description: 'SSO tokens successfully refreshed' });
  } catch (error) {
    logger.error('Error refreshing SSO tokens', { error });
    warn(`Error refreshing SSO tokens: ${describeError(error)}`);
  }
}

async function testAccessToken(): Promise<void> {
  // Read before the request, so that an empty answer can be explained by what the device held at
  // the start: expired tokens, or none.
  const hadTokens = Boolean(getSsoTokensSynchronous());
  try {
    const token = await getAccessToken('debug-screen-test');
    // Shows the length instead of the token, which keeps the credential itself off the screen.
    if (token) Toast.show({ description: `Success! Token returned (length: ${token.length})` });
    else warn(hadTokens ? EXPIRED : NO_TOKENS);
  } catch (error) {
    logger.error('Error testing getAccessToken', { error });
    warn(describeError(error));
  }
}

function showExpiry(): void {
  const tokens = getSsoTokensSynchronous();
  void showAlert({
    title: 'SSO Token Expiration Info',
    message: tokens ? describeTokenExpiry(tokens, Date.now()) : NO_TOKENS,
  });
}

export function SsoTokenActions() {
  // Both asynchronous buttons share this state, so each shows as loading while the other one's
  // action runs.
  const [isLoading, run] = useBusy();
  return (
    <DebugActions>
      <DebugActionButton
        label="Refresh SSO Tokens"
        isLoading={isLoading}
        onPress={() => void run(refreshTokens)}
      />
      <DebugActionButton label="Show Token Expiration" onPress={showExpiry} />
      <DebugActionButton
        label="Test Access Token"
        isLoading={isLoading}
        onPress={() => void run(testAccessToken)}
      />
    </DebugActions>
  );
}
