/*
 * Opens the bank's website and makes sure that each way back ends in a result. A stored return
 * link goes to the success or failure handler, which shows a page and reports once the user leaves
 * it. If there is no link, or opening fails, `openAkoyaLink` itself reports a cancellation.
 */
import { useCallback } from 'react';
import { Toast } from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import { CONNECTION_FAILED } from '../CONNECTION_FAILED';
import type { AkoyaLinkProps } from './AkoyaLink';
import { RETURN_TO_APP_DEEPLINK } from './RETURN_TO_APP_DEEPLINK';
import { USER_CANCELLED } from './USER_CANCELLED';
import { useEmbeddedWebBrowser } from './useEmbeddedWebBrowser';
import { useOnLinkFailure } from './useOnLinkFailure';
import { useOnLinkSuccess } from './useOnLinkSuccess';

/** Returns `openAkoyaLink`, which lets the user link a bank on the bank's own website. */
export function useAkoyaLinkEmbeddedBrowser(props: AkoyaLinkProps) {
  const { institution, onLinkFlowCompleted } = props;
  const onSuccess = useOnLinkSuccess(props);
  const onFailure = useOnLinkFailure(props);
  const onNoMatch = useCallback(
    ({ url, error }: { url: string; error?: Error }) => {
      // This URL has no query, so the failure handler finds no valid code and uses 'decoder'.
      logger.error('Akoya Link: No handler found for result URL', { error, url });
      // The bank returned an unexpected URL. Shows a failure, because the loading spinner would
      // otherwise never stop.
      onFailure(new URL(RETURN_TO_APP_DEEPLINK));
    },
    [onFailure],
  );
  const { openEmbeddedWebBrowser } = useEmbeddedWebBrowser({ onSuccess, onFailure, onNoMatch });

  const openAkoyaLink = useCallback(async () => {
    const cancel = (error: Error) =>
      onLinkFlowCompleted?.({ linkResult: 'failure', error, action: 'cancel' });
    try {
      const { linkUrlWasHandled } = await openEmbeddedWebBrowser(institution.authUrl ?? '');
      // Reports the cancellation at once, although a late return link can still reach the handlers
      // afterwards.
      if (!linkUrlWasHandled) cancel(new Error(USER_CANCELLED));
    } catch (error) {
      logger.error('Akoya Link: the pages of the bank could not be opened', { error });
      // No result page opens in this case, so the toast is what tells the user about the problem.
      Toast.show(CONNECTION_FAILED);
      cancel(
        error instanceof Error
          ? error
          : new Error('Akoya Link: unknown error from embedded browser'),
      );
    }
  }, [institution, onLinkFlowCompleted, openEmbeddedWebBrowser]);
  return { openAkoyaLink };
}
