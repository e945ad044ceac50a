import { useEffect, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';
import type { CardCode } from './useIsCardCodeThere';

/** True once the two cards in sight have their data and their code, and the app has time for more. */
export function useIsFirstScreenDrawn(
  hasData: boolean,
  chartCard: CardCode | undefined,
  firstCard: CardCode | undefined,
): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (!hasData || isDrawn) return undefined;
    let isWanted = true;
    void Promise.allSettled([chartCard?.preload(), firstCard?.preload()]).then(() =>
      whenIdle(() => isWanted && setIsDrawn(true)),
    );
    return () => {
      isWanted = false;
    };
  }, [hasData, isDrawn, chartCard, firstCard]);
  return isDrawn;
}
