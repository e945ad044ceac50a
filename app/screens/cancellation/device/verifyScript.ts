import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { getWwwUrl } from '~/config/getWwwUrl';
import { isSameOrigin } from '~/platform/webView/isSameOrigin';
import { logger } from '~/utilities/logger/logger';
import type { CancelSubscriptionDeviceAssistedCancellationScriptQuery as Data } from './CancelSubscriptionDeviceAssistedCancellationScript.generated';

/**
 * Returns the script and the settings of the page where it runs, or null if the script or the
 * settings cannot be trusted.
 */
export async function verifyScript(service: Data['service'] | undefined, serviceId: number) {
  const { body, checksum } = service?.deviceAssistedCancellationScript ?? {};
  const { startUri, loginSuccessUrlFragments = [] } =
    service?.deviceAssistedCancellationConfig ?? {};
  const refuse = (message: string, more?: object) => {
    logger.error(message, { serviceId, ...more });
    return null;
  };
  if (!body) return refuse('No script body returned from deviceAssistedCancellationScript query');
  if (!checksum) return refuse('No checksum returned from deviceAssistedCancellationScript query');
  if (!startUri) return refuse('No startUri returned from deviceAssistedCancellationConfig query');
  if (loginSuccessUrlFragments.length === 0) {
    return refuse(
      'No loginSuccessUrlFragments returned from deviceAssistedCancellationConfig query',
    );
  }
  // The user types a password on this page, so it must use HTTPS or be our own site.
  if (!startUri.startsWith('https://') && !isSameOrigin(startUri, getWwwUrl(''))) {
    return refuse('Insecure startUri returned from deviceAssistedCancellationConfig query');
  }
  const computedChecksum = await digestStringAsync(CryptoDigestAlgorithm.SHA256, body).catch(
    () => null,
  );
  return computedChecksum === checksum
    ? { script: body, config: { startUri, loginSuccessUrlFragments } }
    : refuse('Checksum validation failed for retrieved script', { checksum, computedChecksum });
}
