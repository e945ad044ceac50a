import { useEffect, useRef } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { HandleDeepLinks_ViewerFragmentDoc as ViewerDocument } from './Around.generated';

/**
 * Asks the user to link a checking account if the service's first response recommends it. Despite
 * its name, this hook handles no links.
 */
export function useHandleDeepLinks(viewer: FragmentType<typeof ViewerDocument> | null | undefined) {
  const isWanted = getFragment(ViewerDocument, viewer)?.shouldEncourageToLinkChecking;
  const isDismissed = useDismissedValue('encourageToLinkAccount');
  const isDecided = useRef(false);

  useEffect(() => {
    if (isWanted === undefined || isDecided.current) return;
    isDecided.current = true;
    if (isWanted && !isDismissed) void openModal(Route.AppModal_EncourageToLinkAccount);
  }, [isWanted, isDismissed]);
}
