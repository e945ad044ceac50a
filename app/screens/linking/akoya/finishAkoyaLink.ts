import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import { clearCache } from '~/state/clearCache';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import type { AkoyaLinkFlowResult } from './AkoyaLink';
import { USER_CANCELLED } from './USER_CANCELLED';

type Opener = Pick<ConnectAccountOptions, 'onSuccess' | 'onError' | 'disablePolling'>;

/**
 * Reloads the app's data after a bank was linked on its own pages, and reports the result to the
 * caller.
 */
export function finishAkoyaLink(
  { onSuccess, onError, disablePolling = false }: Opener,
  result: AkoyaLinkFlowResult,
): void {
  if (result.linkResult === 'success') {
    clearCache();
    if (!disablePolling) beginPolling();
    onSuccess?.(null);
  } else if (result.action === 'cancel' && result.error.message !== USER_CANCELLED) {
    onError?.({ errorType: 'unknown', error: result.error });
  }
}
