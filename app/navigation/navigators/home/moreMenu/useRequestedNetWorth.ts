import { useEffect } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { screenFor } from '../../screenFor';
import { useIsMoreMenuOpen } from './MoreMenuProvider';

/**
 * Asks for the figures of the tab that only this menu opens while the user still chooses. Sooner, and
 * they might be old when the tab opens.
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
