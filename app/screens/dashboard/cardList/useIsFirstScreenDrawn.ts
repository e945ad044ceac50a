import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';
import type { CardCode } from './useIsCardCodeThere';

/**
 * Returns true once the two visible cards and the code of all other cards have loaded. The other
 * cards then appear together, instead of pushing each other away. If the user leaves the dashboard,
 * this continues when they return.
 */
export function useIsFirstScreenDrawn(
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
