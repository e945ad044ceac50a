import { useEffect } from 'react';
import { expectFirstScreen, firstScreenDrawn } from '~/navigation/helpers/firstScreenDrawn';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { screenFor } from '../../screenFor';

/** One or two touches away from the dashboard. */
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
      // This tab asks for news whenever it opens. Others would show what is old by then.
      if (route === Route.Home_Spending && isWanted()) void requestData?.();
    }
  } catch (error) {
    // Opening the tab asks for its code again, and tells the user when that fails too.
    logger.warn('The tabs could not be loaded ahead', { error });
  }
}

/** Brings what the tabs show first while nothing else is to be done, so that a touch needn't wait. */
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
