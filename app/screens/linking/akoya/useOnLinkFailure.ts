/*
 * Turns a failed return link into a result page. The handler ends the processing state, parses the
 * query, logs and tracks the failure, and opens the page. The caller learns the outcome only when
 * the user presses a button there.
 */
import { useMemo } from 'react';
import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { debounceTrailing } from '~/utilities/timing/debounceTrailing';
import type { AkoyaLinkProps, AkoyaRedirectResult } from './AkoyaLink';
import { closeLinkComplete } from './closeLinkComplete';
import { HANDLER_DEBOUNCE_MS } from './HANDLER_DEBOUNCE_MS';
import { useAkoyaRedirectQueryParser } from './useAkoyaRedirectQueryParser';

type Failure = Extract<AkoyaRedirectResult, { type: 'failure' }>;

/**
 * Returns a function that shows why the bank could not be linked. The user can then try again or
 * cancel.
 */
export function useOnLinkFailure({
  institution,
  onLinkProcessingCompleted,
  onLinkFlowCompleted,
}: Omit<AkoyaLinkProps, 'institutionConnectPurpose'>): (url: URL) => void {
  const parse = useAkoyaRedirectQueryParser();
  // Keeps one debounced function across renders. A new one on each render would have its own
  // timer, so repeated deliveries could each open a page.
  return useMemo(
    () =>
      debounceTrailing((url: URL) => {
        onLinkProcessingCompleted?.();
        // The cast holds because `parse` returns a failure for 'failure' whether or not the query
        // is valid.
        const result = parse('failure', url) as Failure;
        logger.warn('Akoya Link: user link failed', { result });
        trackAkoyaEvent({ action: 'flowCompleteFailed', eventProps: { ...result } });
        const { code, message } = result;
        const error = new Error(message ?? 'Something went wrong');
        // Both buttons report the same error and differ only in `action`. With `message=Locked`,
        // cancelling passes on an error with the message 'Locked', while 'try-again' lets the
        // caller start over.
        const finish = (action: 'cancel' | 'try-again') =>
          closeLinkComplete(onLinkFlowCompleted, { linkResult: 'failure', error, action });
        void openModal(Route.AppModal_AkoyaLinkCompete, {
          linkResult: 'failure',
          resultState: { message, code, institutionName: institution.name },
          onTryAgain: finish('try-again'),
          onCancel: finish('cancel'),
        });
      }, HANDLER_DEBOUNCE_MS),
    [parse, institution, onLinkProcessingCompleted, onLinkFlowCompleted],
  );
}
