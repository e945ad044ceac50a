/*
 * Turns a successful return link into a result page. The handler ends the processing state, tracks
 * the success, parses the query and opens the page, whose button closes it and then reports to the
 * caller. A query that cannot be parsed costs only the first-link tracking and the bank's name
 * from the website.
 */
import { useMemo } from 'react';
import { trackAccountLinkedFirstTime } from '~/analytics/trackAccountLinkedFirstTime';
import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { getLinkingPlacement } from '~/components/linking/getLinkingPlacement';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { debounceTrailing } from '~/utilities/timing/debounceTrailing';
import type { AkoyaLinkProps } from './AkoyaLink';
import { closeLinkComplete } from './closeLinkComplete';
import { HANDLER_DEBOUNCE_MS } from './HANDLER_DEBOUNCE_MS';
import { useAkoyaRedirectQueryParser } from './useAkoyaRedirectQueryParser';

/**
 * Returns a function that tells the user that the bank is linked. Invalid data in `url` does not
 * matter, because the backend has already linked the bank.
 */
export function useOnLinkSuccess({
  institution,
  institutionConnectPurpose = 'transactions',
  onLinkProcessingCompleted,
  onLinkFlowCompleted,
}: AkoyaLinkProps): (url: URL) => void {
  const parse = useAkoyaRedirectQueryParser();
  // The debounced function must survive renders, because its timer is what merges repeated
  // deliveries into one. It is rebuilt only if one of the listed values changes.
  return useMemo(
    () =>
      debounceTrailing((url: URL) => {
        onLinkProcessingCompleted?.();
        trackAkoyaEvent({ action: 'flowCompleteSuccess' });
        const result = parse('success', url);
        // Logs the problem but does not return, so the user still sees the success page. For
        // example, `isFLA=yes` fails the check because only `true` and `false` become booleans.
        if (result.type === 'failure') {
          logger.error('Akoya Link: failed to decode query from server', { result });
        } else if (result.isFLA) {
          void trackAccountLinkedFirstTime({
            institutionName: result.institutionName,
            linkingPlacement: getLinkingPlacement(institutionConnectPurpose),
          });
        }
        // Falls back to the name of the bank that the user selected if the query is invalid.
        const institutionName =
          result.type === 'success' ? result.institutionName : institution.name;
        void openModal(Route.AppModal_AkoyaLinkCompete, {
          linkResult: 'success',
          resultState: { institutionName },
          onComplete: closeLinkComplete(onLinkFlowCompleted, { linkResult: 'success' }),
        });
      }, HANDLER_DEBOUNCE_MS),
    [parse, institution, institutionConnectPurpose, onLinkProcessingCompleted, onLinkFlowCompleted],
  );
}
