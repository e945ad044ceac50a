import { useEffect } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { screenFor } from '../../screenFor';
import { useIsMoreMenuOpen } from './MoreMenuProvider';

/**
 * Loads the data of the net worth tab while the user looks at the menu, which contains the tab.
 * Data that is loaded earlier could be outdated when the tab opens.
 */
export function useRequestedNetWorth(): void {
  const isOpen = useIsMoreMenuOpen();
  useEffect(() => {
    if (!isOpen) return undefined;
    let isWanted = true;
    screenFor(Route.Home_NetWorth)
      .preload()
      .then(({ requestData }) => isWanted && requestData?.())
      .catch((error: unknown) => logger.warn('Net worth could not be loaded ahead', { error }));
    return () => {
      isWanted = false;
    };
  }, [isOpen]);
}
