import { useEffect } from 'react';
import { expectFirstScreen, firstScreenDrawn } from '~/navigation/helpers/firstScreenDrawn';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { screenFor } from '../../screenFor';

/** The tabs whose code loads in advance, because the user can reach them with one or two taps. */
const TABS_AHEAD = [
  Route.Home_Spending,
  Route.Home_Transactions,
  Route.Home_Recurring,
  Route.Home_NetWorth,
] as const;

async function prepareTabs(isWanted: () => boolean): Promise<void> {
  await firstScreenDrawn();
  try {
    for (const route of TABS_AHEAD) {
      await new Promise<void>((resolve) => void whenIdle(resolve));
      if (!isWanted()) return;
      const { requestData } = await screenFor(route).preload();
      // Loads data only for the spending tab, because that tab updates its data when it opens. The
      // other tabs would keep showing the old data.
      if (route === Route.Home_Spending && isWanted()) void requestData?.();
    }
  } catch (error) {
    // Only logs the error, because the tab's code loads again when the user opens the tab. If that
    // fails, too, the tab shows an error.
    logger.warn('The tabs could not be loaded ahead', { error });
  }
}

/**
 * Loads the code of the main tabs, and some data, while the app is idle. The tabs then open without
 * a delay.
 */
export function usePreparedTabs(): void {
  useEffect(() => {
    let isHome = true;
    void prepareTabs(() => isHome);
    return () => {
      isHome = false;
      expectFirstScreen();
    };
  }, []);
}
