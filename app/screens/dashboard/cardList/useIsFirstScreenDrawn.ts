import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { whenIdle } from '~/utilities/timing/whenIdle';
import type { CardCode } from './useIsCardCodeThere';

/**
 * True once the two cards in sight have their data and their code, and the code of all others has
 * followed in the app's first spare time: one by one they would push each other away. Whoever has
 * gone elsewhere by then doesn't wait for them: they follow when the dashboard is back.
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
