import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';
import type { CardCode } from './useIsCardCodeThere';

/**
 * Returns true once the code of all cards has loaded. The visible chart and the first card load
 * first, so that they need not wait for the others.
 */
export function useHaveCardsLoaded(
  hasData: boolean,
  chartCard: CardCode | undefined,
  firstCard: CardCode | undefined,
  otherCards: readonly CardCode[],
): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  const isInFront = useIsFocused();
  const getOthers = useEffectEvent(() => otherCards);
  useEffect(() => {
    if (!hasData || isDrawn || !isInFront) return undefined;
    let isWanted = true;
    const fetchOthers = async () => {
      if (!isWanted) return;
      await Promise.allSettled(getOthers().map((card) => card.preload()));
      if (isWanted) setIsDrawn(true);
    };
    void Promise.allSettled([chartCard?.preload(), firstCard?.preload()]).then(() =>
      whenIdle(() => void fetchOthers()),
    );
    return () => {
      isWanted = false;
    };
  }, [hasData, isDrawn, isInFront, chartCard, firstCard]);
  return isDrawn;
}
